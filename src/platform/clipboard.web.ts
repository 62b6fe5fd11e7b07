/** Some browsers copy only what is selected, and then ask the page for it. */
function copySelected(text: string): boolean {
  const span = Object.assign(document.createElement('span'), { textContent: text });
  span.style.cssText = 'position: fixed; opacity: 0; user-select: text; -webkit-user-select: text';
  document.body.append(span);
  getSelection()?.selectAllChildren(span);

  let isTaken = false;
  const give = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text);
    event.preventDefault();
    isTaken = true;
  };
  document.addEventListener('copy', give, { capture: true });
  document.execCommand('copy');
  document.removeEventListener('copy', give, { capture: true });
  span.remove();
  return isTaken;
}

/**
 * Resolves to false when the browser refuses. Over plain http it has no clipboard for pages, and in a
 * pop-up no field beyond it can hold the focus.
 */
export const copyText = async (text: string): Promise<boolean> => {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copySelected(text);
  }
};
