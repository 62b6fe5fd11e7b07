/*
 * Builds a modal dialog element for each call, shows it, and takes it out of the page once it is
 * answered. A button goes straight to close, while Escape, the back button and a close by the
 * browser itself go through refuse. That one answers with the cancel button, closes without an
 * answer, or keeps the dialog up. The dialogs share one style sheet, added by the first of them.
 */
import { onBackButton } from '../backButton/backButton';
import type { DialogButton, ShowDialog } from './types';

const STYLE = `
.morsle-dialog { border: 0; border-radius: 14px; padding: 0; width: min(300px, 84vw); color: #1B1B1B;
  font: 14px/1.45 Poppins-Medium, Poppins, system-ui, sans-serif; text-align: center; background: #fff;
  box-shadow: 0 12px 40px #0003; }
.morsle-dialog::backdrop { background: #1B1B1Baa; }
.morsle-dialog h2 { font: 600 16px/1.35 Poppins-SemiBold, Poppins, system-ui, sans-serif; margin: 22px 20px 4px; }
.morsle-dialog p { margin: 0 20px 4px; white-space: pre-line; overflow-wrap: anywhere; color: #555; }
.morsle-dialog p:first-child { margin-top: 24px; color: inherit; }
.morsle-dialog div { display: flex; margin-top: 18px; border-top: 1px solid #e6e6e6; }
.morsle-dialog button { flex: 1; min-height: 46px; padding: 10px 8px; border: 0; background: none; cursor: pointer;
  font: inherit; color: #7520A1; }
.morsle-dialog button + button { border-left: 1px solid #e6e6e6; }
.morsle-dialog button[data-style=default] { font-family: Poppins-SemiBold, Poppins, system-ui, sans-serif; }
.morsle-dialog button[data-style=cancel] { color: #555; }
.morsle-dialog button[data-style=destructive] { color: #CB4E4E; }
`;

/**
 * react-native-web's Alert does nothing, so the browser gets a dialog of its own. The native
 * `<dialog>` holds the focus, lies above everything, and names itself to screen readers.
 */
export const showDialog: ShowDialog = ({ title, message, buttons, cancelable = false }) => {
  if (!document.getElementById('morsle-dialog-style')) {
    const style = document.createElement('style');
    style.id = 'morsle-dialog-style';
    style.textContent = STYLE;
    document.head.append(style);
  }

  const dialog = document.createElement('dialog');
  dialog.className = 'morsle-dialog';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message || '');

  // Turns a back press into the same event that Escape causes. Returning true keeps the press from
  // earlier handlers and from leaving the screen.
  const stopListening = onBackButton(() => {
    dialog.dispatchEvent(new Event('cancel', { cancelable: true }));
    return true;
  });
  // The dialog is gone before onPress runs, so a handler can open the next one. The browser's
  // close event comes later and finds this one disconnected, so it isn't answered twice.
  const close = (button?: DialogButton) => {
    stopListening();
    dialog.close();
    dialog.remove();
    button?.onPress?.();
  };

  if (title) {
    const heading = document.createElement('h2');
    heading.textContent = title;
    dialog.append(heading);
  }
  if (message) {
    const text = document.createElement('p');
    text.textContent = message;
    dialog.append(text);
  }

  // An empty list gets the "OK" too; without a button, a dialog that isn't cancelable could not be
  // closed.
  const choices = buttons?.length ? buttons : [{ text: 'OK' } satisfies DialogButton];
  const row = document.createElement('div');
  for (const choice of choices) {
    const button = document.createElement('button');
    button.type = 'button';
    button.textContent = choice.text;
    button.dataset.style = choice.style ?? 'default';
    button.onclick = () => close(choice);
    row.append(button);
  }
  dialog.append(row);

  // With a "cancel" button, Escape runs its onPress even if cancelable is false. With a lone "OK"
  // and cancelable false nothing is answered, and a dialog that the browser has closed is shown
  // again.
  const refuse = () => {
    const cancel = choices.find((choice) => choice.style === 'cancel');
    if (cancel || cancelable) close(cancel);
    else if (!dialog.open) dialog.showModal();
  };
  dialog.oncancel = (event) => {
    // Left to itself the browser would close the dialog here, before refuse has chosen an answer.
    event.preventDefault();
    refuse();
  };
  // A browser doesn't let a page hold a dialog open twice in a row: it closes without asking.
  dialog.onclose = () => {
    if (dialog.isConnected) refuse();
  };
  dialog.onclick = (event) => {
    if (cancelable && event.target === dialog) close();
  };

  document.body.append(dialog);
  dialog.showModal();
};
