import { Alert } from 'react-native';

export type AlertContent = {
  title: string;
  message: string;
  /** The platform's own word when left out. */
  button?: string;
  /** With an action the button is the only way on. */
  onConfirm?: () => void;
};

/** A note that the traveller confirms, above whatever the app shows. */
export const alert = {
  show({ title, message, button, onConfirm }: AlertContent): void {
    Alert.alert(title, message, button || onConfirm ? [{ text: button, onPress: onConfirm }] : undefined, {
      cancelable: false,
    });
  },
};
