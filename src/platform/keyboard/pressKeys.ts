/** What the browser does for its own controls, and for those that are drawn with a role only for buttons. */
const PRESSED_WITH: Record<string, string> = {
  link: 'Enter',
  radio: ' ',
  checkbox: ' ',
  switch: ' ',
  tab: ' ',
};

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

// On its way down: controls keep their keys to themselves.
window.addEventListener(
  'keydown',
  (event) => {
    const control = event.target as HTMLElement;
    const role = control.getAttribute('role') ?? '';
    if (event.key === PRESSED_WITH[role]) {
      event.preventDefault();
      if (!event.repeat) control.click();
    } else if (event.key in STEPS && (role === 'radio' || role === 'tab')) {
      event.preventDefault();
      const group = groupOf(control, `[role='${role}']`);
      group.at((group.indexOf(control) + STEPS[event.key]!) % group.length)?.focus();
    }
  },
  true,
);

function groupOf(control: HTMLElement, others: string): HTMLElement[] {
  let around = control.parentElement;
  while (around?.parentElement && around.querySelectorAll(others).length < 2) {
    around = around.parentElement;
  }
  return [...(around?.querySelectorAll<HTMLElement>(others) ?? [])];
}
