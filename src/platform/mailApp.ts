import { Linking } from 'react-native';
import { getSandboxAddress } from './address';

export type MailAppOptions = {
  /** Stands above the apps to choose from. */
  title?: string;
  cancelLabel: string;
};

/** The system itself offers the choice where there are several apps. A sandbox keeps its mail on its own page. */
export async function openMailApp(_options: MailAppOptions): Promise<void> {
  const sandbox = getSandboxAddress();
  await Linking.openURL(sandbox ? `${sandbox}/sandbox#mails` : 'mailto:');
}
