import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  /** Marks the button that changes nothing. iOS sets it apart. */
  style?: 'cancel';
  onPress?: () => void;
}

export interface AlertOptions {
  /** A tap outside closes the alert. */
  cancelable?: boolean;
  /** Called when it is closed without a button. */
  onDismiss?: () => void;
}

/** The system's own alert; without buttons it has one, "OK". */
export const showAlert = (title: string, message: string, buttons?: AlertButton[], options?: AlertOptions) =>
  Alert.alert(title, message, buttons, options);
