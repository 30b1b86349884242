/** A page on its way. */
type Load = {
  sendsForm: boolean;
  hasStarted: boolean;
  /** The server has read the request and leads elsewhere. */
  isRedirected: boolean;
  since: number;
};

export const PageFailure = {
  /** The request never left the device: the page before is still there, with everything typed into it. */
  kept: 'kept',
  /** A payment may have been made. */
  unclear: 'unclear',
  failed: 'failed',
} as const;
export type PageFailure = (typeof PageFailure)[keyof typeof PageFailure];

/** No connection, or no way to the server: of iOS and Android. */
const UNSENT_CODES: readonly number[] = [-1009, -1006, -1004, -1003, -2, -6];

/** A traveller isn't held by a network that has gone silent. */
const PATIENCE_MS = 30_000;

const pathOf = (url: string) => url.replace(/[?#].*$/, '');

/** Follows the pages of a checkout, to tell whether a payment may have been sent. Every form counts as one. */
export class PaymentWatch {
  private load?: Load;
  private page?: string;
  private formPage?: string;
  private isUnderWay = false;

  constructor(
    /** Android asks about links, but not about forms. */
    private readonly areFormsSilent: boolean,
  ) {}

  onRequest(sendsForm: boolean): void {
    if (this.load?.sendsForm && !sendsForm) {
      this.load.isRedirected = true;
    } else {
      this.begin(sendsForm);
    }
  }

  /** The page before is opened again, without a question. */
  onBack(): void {
    this.begin(false);
  }

  onLoadStart(): void {
    const load = this.load ?? this.begin(this.areFormsSilent && this.page !== undefined);
    load.hasStarted = true;
  }

  onLoaded(url: string): void {
    if (this.load?.sendsForm) {
      this.isUnderWay = true;
    }
    // The form again: the card was refused.
    if (pathOf(url) === this.formPage) {
      this.isUnderWay = false;
    }
    this.load = undefined;
    this.page = pathOf(url);
  }

  /** Without a code an answer came, with an error status. */
  onFailure(code?: number): PageFailure {
    const { load } = this;
    this.load = undefined;
    const neverLeft =
      code !== undefined && !load?.isRedirected && (!load?.hasStarted || UNSENT_CODES.includes(code));
    if (neverLeft && this.page !== undefined) {
      return PageFailure.kept;
    }
    return this.isUnderWay || load?.sendsForm ? PageFailure.unclear : PageFailure.failed;
  }

  onFinished(): void {
    this.isUnderWay = true;
  }

  /** A payment is being sent right now. */
  isSending(): boolean {
    return this.load?.sendsForm === true && Date.now() - this.load.since < PATIENCE_MS;
  }

  /** A payment was sent, and nothing has said how it ended. */
  isUnclear(): boolean {
    return this.isUnderWay || this.load?.sendsForm === true;
  }

  private begin(sendsForm: boolean): Load {
    if (sendsForm) {
      this.formPage = this.page;
    }
    this.load = { sendsForm, hasStarted: false, isRedirected: false, since: Date.now() };
    return this.load;
  }
}
