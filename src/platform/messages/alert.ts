import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  onPress?: () => void;
}

/** A message of the system's own that stays until the user has read it, or has chosen one of the buttons. */
export const showAlert = (title: string, message: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons, { cancelable: !buttons });
