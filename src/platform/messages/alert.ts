import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  onPress?: () => void;
}

/** Shows a message of the system. If it has `buttons`, it stays until the user presses one. */
export const showAlert = (title: string, message: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons, { cancelable: !buttons });
