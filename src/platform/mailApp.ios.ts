import { getClients, type MailClient } from 'expo-mail-composer';
import { ActionSheetIOS, Linking } from 'react-native';
import type { MailAppOptions } from './mailApp';
import { modalQueue } from './modalQueue';

function choose(clients: readonly MailClient[], { title, cancelLabel }: MailAppOptions) {
  return new Promise<MailClient | undefined>((resolve) => {
    const options = [...clients.map(({ label }) => label), cancelLabel];
    ActionSheetIOS.showActionSheetWithOptions(
      { title, options, cancelButtonIndex: clients.length },
      (index) => resolve(clients[index]),
    );
  });
}

/** Opens the traveller's mail, after a choice where there are several apps for it. Fails without any. */
export async function openMailApp(options: MailAppOptions): Promise<void> {
  const clients = getClients();
  if (clients.length === 0) {
    throw new Error('No mail app is installed');
  }
  const client = clients.length > 1 ? await modalQueue.during(() => choose(clients, options)) : clients[0];
  if (client?.url) {
    await Linking.openURL(client.url);
  }
}
