import { getSandboxAddress } from './address';

/** How the system answers: `denied` means that the app may still ask, `blocked` that it may not. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

type PlayedPermission = 'notifications' | 'tracking';

type Listener = (content: Readonly<Record<string, unknown>>) => void;
type Delivery = { kind: DeliveryKind; content: Readonly<Record<string, unknown>> };
type DeliveryKind = 'push' | 'deepLink' | 'conversion';

const DELIVERY_INTERVAL = 2000;

const listeners = new Map<DeliveryKind, Listener>();
let isListening = false;

async function call<T>(method: 'GET' | 'POST', path: string): Promise<T> {
  const reply = await fetch(`${getSandboxAddress()}/sandbox/api/phone/${path}`, { method });
  if (!reply.ok) {
    throw new Error(`The sandbox answered ${reply.status}`);
  }
  return reply.json();
}

async function takeDeliveries(): Promise<void> {
  const kinds = [...listeners.keys()].join();
  for (const { kind, content } of await call<Delivery[]>('POST', `deliveries/take?kinds=${kinds}`)) {
    listeners.get(kind)?.(content);
  }
}

/**
 * In a sandbox build the sandbox's control page plays what else only a phone or an outside service brings:
 * answers to permission questions, opened push messages, resolved advertising links.
 */
export const sandboxPhone = {
  isPresent: (): boolean => getSandboxAddress() !== undefined,

  checkPermission: async (name: PlayedPermission): Promise<PermissionStatus> =>
    sandboxPhone.isPresent() ? call('GET', `permissions/${name}`) : 'unavailable',

  /** Gives the answer that was chosen on the control page. */
  askPermission: async (name: PlayedPermission): Promise<PermissionStatus> =>
    sandboxPhone.isPresent() ? call('POST', `permissions/${name}/ask`) : 'unavailable',

  getSettingsAddress: (): string => `${getSandboxAddress()}/sandbox#phone`,

  /** One listener per kind. What comes while nobody listens waits for the app's next start. */
  onDelivery(kind: DeliveryKind, listener: Listener): void {
    listeners.set(kind, listener);
    if (!isListening && sandboxPhone.isPresent()) {
      isListening = true;
      setInterval(() => takeDeliveries().catch(() => undefined), DELIVERY_INTERVAL);
    }
  },
};
