import { Linking } from 'react-native';

export type MailAppOptions = {
  /** Stands above the apps to choose from. */
  title?: string;
  cancelLabel: string;
};

/**
 * Opens the traveller's mail; fails without an app for it. The system itself offers the choice where there are
 * several. A browser build may name a page with the traveller's mail in EXPO_PUBLIC_WEB_MAIL.
 */
export async function openMailApp(_options: MailAppOptions): Promise<void> {
  await Linking.openURL(process.env.EXPO_PUBLIC_WEB_MAIL || 'mailto:');
}
