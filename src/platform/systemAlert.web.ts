import type { AlertButton, AlertOptions } from './systemAlert';

const styles = `
  dialog[data-alert] { width: 270px; padding: 20px 0 0; border: 0; border-radius: 14px; text-align: center;
    font: 14px/1.4 sans-serif; color: #111 }
  dialog[data-alert]::backdrop { background: #0006 }
  dialog[data-alert] h2, dialog[data-alert] p { margin: 0 16px 8px }
  dialog[data-alert] h2 { font-size: 17px }
  dialog[data-alert] button { display: block; width: 100%; padding: 12px; border: 0; border-top: 1px solid #ddd;
    background: none; color: #0a66d8; font: inherit; font-size: 16px; cursor: pointer }`;

function element(tag: string, text: string) {
  const made = document.createElement(tag);
  made.textContent = text;
  made.dir = 'auto';
  return made;
}

export function showAlert(
  title: string,
  message: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false, onDismiss }: AlertOptions = {},
) {
  const dialog = document.createElement('dialog');
  dialog.dataset.alert = '';
  dialog.setAttribute('aria-label', title);
  dialog.append(element('style', styles), element('h2', title), element('p', message));
  for (const { text, onPress } of buttons) {
    const button = element('button', text);
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    dialog.append(button);
  }
  dialog.oncancel = (event) => {
    if (cancelable) onDismiss?.();
    else event.preventDefault();
  };
  dialog.onclick = ({ target }) => {
    if (!cancelable || target !== dialog) return;
    dialog.close();
    onDismiss?.();
  };
  dialog.onclose = () => dialog.remove();
  document.body.append(dialog);
  dialog.showModal();
}
