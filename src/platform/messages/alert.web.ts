export interface AlertButton {
  text: string;
  onPress?: () => void;
}

const boxStyle = `box-sizing:border-box;width:min(calc(100vw - 48px),342px);padding:24px 20px 12px;border-radius:12px;
  border:1px solid #463F50;background:#060508;color:#CDC7D4;font:13px/22px Poppins-Regular,sans-serif;text-align:center;
  box-shadow:0 0 0 100vmax #2D2A32D1`;
const titleStyle = 'margin:0 0 4px;color:#FFFFFF;font:17px/28px Poppins-Bold,sans-serif';
const buttonStyle = 'width:100%;min-height:52px;border:0;border-radius:10px;font:16px/24px Poppins-Bold,sans-serif;';
const filled = 'background:#D84009;color:#FFFFFF;margin-top:20px';
const plain = 'background:none;color:#FF8C5F';

const element = <N extends 'dialog' | 'h2' | 'button'>(name: N, text: string, style: string) => {
  const made = document.createElement(name);
  made.textContent = text;
  made.style.cssText = style;
  return made;
};

/**
 * Shows a dialog that the app draws itself, because an app can't choose the buttons of a browser's own dialog. The last
 * of the `buttons` is the main one.
 */
export const showAlert = (
  title: string,
  message: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  onDismiss?: () => void,
) => {
  const dialog = element('dialog', '', boxStyle);
  dialog.append(element('h2', title, titleStyle), message);
  for (const [index, { text, onPress }] of [...buttons].reverse().entries()) {
    const button = element('button', text, buttonStyle + (index ? plain : filled));
    button.onclick = () => {
      dialog.remove();
      onPress?.();
    };
    dialog.append(button);
  }
  dialog.oncancel = (event) => event.preventDefault();
  // Some browsers close the dialog all the same, if the owner presses Escape again and again.
  dialog.onclose = () => {
    dialog.remove();
    onDismiss?.();
  };
  document.body.append(dialog);
  dialog.showModal();
};
