import { Alert, AppState } from 'react-native';

export interface AlertButton {
  text: string;
  onPress?: () => void;
}

/**
 * Shows a message of the system. If it has `buttons`, it stays until the user presses one. `onDismiss` runs if another
 * message takes its place.
 */
export const showAlert = (title: string, message: string, buttons?: AlertButton[], onDismiss?: () => void) => {
  const show = () => Alert.alert(title, message, buttons, { cancelable: !buttons, onDismiss });
  if (AppState.currentState === 'active') return show();
  // Android loses messages that open while another app is in front.
  const changes = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    changes.remove();
    show();
  });
};
