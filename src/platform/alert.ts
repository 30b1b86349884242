import { Alert } from 'react-native';

export type AlertContent = {
  title: string;
  message: string;
  /** The platform's own word when left out. */
  button?: string;
};

/** A note that the traveller confirms, above whatever the app shows. */
export const alert = {
  show({ title, message, button }: AlertContent): void {
    Alert.alert(title, message, button ? [{ text: button }] : undefined, {
      cancelable: false,
    });
  },
};
