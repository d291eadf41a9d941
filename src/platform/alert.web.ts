/*
 * Shows a modal dialog element and resolves the promise with the id of the pressed button, or with
 * null when the dialog is dismissed. Buttons, the `cancel` event and clicks on the backdrop all
 * end in `close`, which takes the element off the page again. Each call builds its own element, so
 * alerts share no state.
 */
import { DOUBLE_TAP } from '@brcv/brindlecove-shared-react/doubleTap';
import type { AlertButton, AlertOptions } from './alert';

/** Shows a dialog above everything else on the page. */
export function showAlert<Id extends string>({ title, message, buttons, dismissable = true }: AlertOptions<Id>): Promise<Id | null> {
  return new Promise((resolve) => {
    const before = document.activeElement as HTMLElement | null;
    const dialog = document.createElement('dialog');
    // The `close` event fires later, when `remove` has already disconnected the element, so the
    // listener below doesn't show it again. Focus moves back last, because the page behind a modal
    // dialog can't take it.
    const close = (answer: Id | null) => {
      dialog.close();
      dialog.remove();
      before?.focus();
      resolve(answer);
    };

    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);
    Object.assign(dialog.style, styles.card);
    dialog.append(textLine('h2', title, styles.title));
    if (message) dialog.append(textLine('p', message, styles.message));
    dialog.append(buttonRow(buttons, close));

    dialog.addEventListener('cancel', (event) => {
      // The browser must not close the dialog itself, because only `close` resolves the promise.
      // `backButton.web.ts` dispatches the same event, so going back respects `dismissable` too.
      event.preventDefault();
      if (dismissable) close(null);
    });
    // A sheet below the dialog would also close, because it listens to `keyup`.
    dialog.addEventListener('keydown', ({ key }) => {
      if (key === 'Escape') window.addEventListener('keyup', (event) => event.stopPropagation(), { capture: true, once: true });
    });
    // After repeated Escape presses, browsers close a dialog even if the app prevents it.
    dialog.addEventListener('close', () => {
      if (dialog.isConnected) dialog.showModal();
    });
    const openedAt = Date.now();
    // A click on the backdrop has the dialog itself as its target, while a click on a button or a
    // text has that child.
    dialog.addEventListener('click', ({ target }) => {
      // Ignore the second of two quick taps on the button that opened the dialog.
      if (dismissable && target === dialog && Date.now() - openedAt > DOUBLE_TAP) close(null);
    });
    // `showModal` throws if the element isn't in the document yet.
    document.body.append(dialog);
    dialog.showModal();
  });
}

function textLine(tag: string, text: string, style: Partial<CSSStyleDeclaration>) {
  const line = document.createElement(tag);
  line.textContent = text;
  Object.assign(line.style, style);
  return line;
}

function buttonRow<Id extends string>(buttons: AlertButton<Id>[], close: (answer: Id) => void) {
  const row = document.createElement('div');
  Object.assign(row.style, styles.buttons);
  for (const { id, label, style, testId } of buttons) {
    const button = document.createElement('button');
    button.textContent = label;
    if (testId) button.dataset.testid = testId;
    // Later sources win, so the red replaces the default color. A `cancel` button looks like a
    // default one.
    Object.assign(button.style, styles.button, style === 'destructive' ? { color: '#FF3B30' } : {});
    button.addEventListener('click', (event) => {
      event.stopPropagation();
      close(id);
    });
    row.append(button);
  }
  return row;
}

const styles = {
  card: {
    border: 'none',
    borderRadius: '8px',
    boxShadow: '0 8px 32px rgba(0, 0, 0, 0.3)',
    boxSizing: 'border-box',
    color: '#3D4465',
    fontFamily: 'Lato-Regular, sans-serif',
    maxWidth: '340px',
    padding: '0',
    width: 'calc(100% - 48px)',
  },
  title: { font: '18px/24px Muli-Bold, sans-serif', margin: '24px 24px 0' },
  message: { fontSize: '16px', lineHeight: '24px', margin: '8px 24px 0', whiteSpace: 'pre-line' },
  buttons: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', padding: '12px 8px 8px' },
  button: {
    background: 'none',
    border: 'none',
    color: '#2298AC',
    cursor: 'pointer',
    font: '16px Lato-Bold, sans-serif',
    minHeight: '44px',
    padding: '0 16px',
  },
} satisfies Record<string, Partial<CSSStyleDeclaration>>;
