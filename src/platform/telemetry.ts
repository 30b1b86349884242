import { AppState } from 'react-native';
import { resolveAddress } from './address';
import { clock } from './clock';

const KEPT_EVENTS = 200;
const WAITING_EVENTS = 500;
const BATCH_DELAY = 5000;
/** Browsers let no larger request outlive its page. */
const KEEPALIVE_LENGTH = 60_000;

type TelemetryEvent = { type: string; time: number } & Record<string, unknown>;

const recent: TelemetryEvent[] = [];
let waiting: string[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

function encode(event: TelemetryEvent): string[] {
  try {
    return [JSON.stringify(event)];
  } catch {
    return [];
  }
}

async function flush(): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  const address = process.env.EXPO_PUBLIC_TELEMETRY_URL;
  const batch = waiting;
  if (!address || batch.length === 0) {
    return;
  }
  const body = `[${batch.join(',')}]`;
  waiting = [];
  try {
    const reply = await fetch(resolveAddress(address), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body,
      keepalive: body.length < KEEPALIVE_LENGTH,
    });
    if (!reply.ok) {
      throw new Error(`Telemetry answered ${reply.status}`);
    }
  } catch {
    // They go out with the next batch.
    waiting = [...batch, ...waiting].slice(-WAITING_EVENTS);
  }
}

function sendSoon(event: TelemetryEvent): void {
  waiting = [...waiting, ...encode(event)].slice(-WAITING_EVENTS);
  timer ??= setTimeout(flush, BATCH_DELAY);
}

AppState.addEventListener('change', (state) => {
  if (state !== 'active') {
    void flush();
  }
});

/**
 * Hands events, in batches, to the address in the build setting EXPO_PUBLIC_TELEMETRY_URL. Without one they
 * stay on the device. Nothing here ever fails or holds up the caller.
 */
export const telemetry = {
  record(type: string, content: Record<string, unknown>, mayLeaveDevice = true): void {
    const event = { ...content, type, time: clock.now() };
    recent.push(event);
    recent.splice(0, recent.length - KEPT_EVENTS);
    if (mayLeaveDevice && process.env.EXPO_PUBLIC_TELEMETRY_URL) {
      sendSoon(event);
    }
  },

  /** The last events, newest last. */
  recent: (): readonly TelemetryEvent[] => [...recent],

  flush,
};
