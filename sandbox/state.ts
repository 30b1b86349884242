import { Accounts } from './accounts';
import { Carts } from './carts/carts';
import { Failures } from './failures';
import { FlightSearches } from './flights/flightSearches';
import { HotelSales } from './hotels/hotelSales';
import { LiveSearches } from './hotels/liveSearches';
import { Orders } from './pages/orders';
import { Phone } from './phone';
import type { RemoteValues } from './remoteConfig';

const KEPT_CALLS = 300;
const KEPT_TELEMETRY = 5000;

export interface Received {
  at: string;
  body: unknown;
}

export interface Call {
  at: string;
  method: string;
  path: string;
  status: number;
  milliseconds: number;
}

export interface Mail {
  at: string;
  to: string;
  subject: string;
}

/** A sign-in whose authorisation code hasn't been exchanged yet. */
export interface SignIn {
  accountId: string;
  clientId: string;
  redirectUri: string;
  codeChallenge: string;
  nonce?: string;
}

function createState() {
  return {
    accounts: new Accounts(),
    carts: new Carts(),
    failures: new Failures(),
    flightSearches: new FlightSearches(),
    /** Searches for hotels and packages, which take their time. */
    liveSearches: new LiveSearches(),
    /** Rooms that were priced, and those that somebody wants to book: the cart finds them by the shopping id. */
    hotelSales: new HotelSales(),
    /** What was bought in the app and on the brand's web sites. */
    orders: new Orders(),
    /** How often the order of a trip was asked for, by its id: some trips change in between. */
    tripLoads: new Map<number, number>(),
    /** Trips for which travellers have given what the check-in asked for. */
    checkInDocuments: new Set<number>(),
    phone: new Phone(),
    /** Remote values that were changed on the control page. */
    configuration: {} as RemoteValues,
    /** Analytics, errors and whatever else left the device; the latest last, like every list here. */
    telemetry: [] as Received[],
    consents: [] as Received[],
    mails: [] as Mail[],
    calls: [] as Call[],
    /** By authorisation code. */
    signIns: new Map<string, SignIn>(),
    /** Tokens issued before this moment, in unix seconds, are refused. */
    sessionsEndedAt: 0,
  };
}

/** What the back end remembers. A reset replaces all of it, so read `state` anew in each call. */
export class Sandbox {
  state = createState();

  reset(): void {
    this.state = createState();
  }

  keepCall(call: Call): void {
    keep(this.state.calls, [call], KEPT_CALLS);
  }

  /** Events come in batches. */
  keepTelemetry(body: unknown): void {
    const at = new Date().toISOString();
    const events = (Array.isArray(body) ? body : [body]).map((event) => ({ at, body: event }));
    keep(this.state.telemetry, events, KEPT_TELEMETRY);
  }

  keepConsent(body: unknown): void {
    this.state.consents.push({ at: new Date().toISOString(), body });
  }

  sendConfirmation(to: string): void {
    this.state.mails.push({ at: new Date().toISOString(), to, subject: 'Confirm your e-mail address' });
  }
}

function keep<T>(list: T[], added: readonly T[], most: number): void {
  list.push(...added);
  list.splice(0, list.length - most);
}
