/** A page on its way. */
type Load = {
  /** Once it has started. */
  url?: string;
  /** It takes a payment along. */
  pays: boolean;
  /** The server leads elsewhere, or may have read the request before it was sent again. */
  hasArrived: boolean;
  since: number;
};

export const PageFailure = {
  /** Nothing was paid, and the page before is still there, with everything typed into it. */
  kept: 'kept',
  /** A payment may have been made. */
  unclear: 'unclear',
  failed: 'failed',
} as const;
export type PageFailure = (typeof PageFailure)[keyof typeof PageFailure];

/** No connection, or no way to the server: of iOS and Android, whose -6 can also be a line that broke later. */
const UNSENT_CODES: readonly number[] = [-1009, -1006, -1004, -1003, -2];

/** A traveller isn't held by a network that has gone silent. */
export const PATIENCE_MS = 30_000;
/** Of two quick taps the first has not left yet. */
const DOUBLE_TAP_MS = 1000;

const pathOf = (url: string) => url.replace(/[?#].*$/, '');
const siteOf = (url = '') => url.split('/', 3).join('/');

/** Follows the pages of a checkout, to tell whether a payment may have been sent. */
export class PaymentWatch {
  private load?: Load;
  private page?: string;
  private formPage?: string;
  private isUnderWay = false;
  private isLost = false;
  /** How things stood before the last page had loaded. */
  private before: { load?: Load; page?: string; isUnderWay: boolean } = { isUnderWay: false };

  constructor(
    /** A form may leave it without a word, and a page that fails it calls loaded first. */
    private readonly isAndroid: boolean,
    /** Where a form pays. What follows a payment, the bank's pages first of all, belongs to it anyway. */
    private readonly isPaymentPage: (url: string) => boolean = () => true,
  ) {}

  onRequest(sendsForm: boolean): void {
    const { load } = this;
    // iOS calls it a form again where the server leads on.
    if (load?.pays && (!sendsForm || load.url || Date.now() - load.since > DOUBLE_TAP_MS)) {
      load.hasArrived = true;
    } else {
      this.begin(sendsForm);
    }
  }

  /** The page before is opened again, without a question. */
  onBack(): void {
    this.begin(false);
  }

  onLoadStart(url: string): void {
    this.findLoad().url = url;
  }

  onLoaded(url: string): void {
    // Android says so of a request that is given up, too: of the first of two taps.
    if (this.load?.pays && !this.load.url) {
      return;
    }
    this.before = { load: this.load, page: this.page, isUnderWay: this.isUnderWay };
    if (this.load?.pays) {
      this.isUnderWay = true;
    }
    // The form again: the card was refused.
    if (pathOf(url) === this.formPage) {
      this.isUnderWay = false;
    }
    this.load = undefined;
    this.page = url;
  }

  /** A page can lead to the payment without loading anew. */
  onMoved(url: string): void {
    if (!this.load && this.page !== undefined) {
      this.page = url;
    }
  }

  /** Without a code an answer came, with an error status. Nothing counts any more once a payment is unclear. */
  onFailure(code?: number): PageFailure | undefined {
    if (this.isLost) {
      return undefined;
    }
    if (this.isAndroid && code !== undefined && !this.load) {
      ({ load: this.load, page: this.page, isUnderWay: this.isUnderWay } = this.before);
    }
    const load = this.findLoad();
    // The answer's own page still follows.
    this.load = code === undefined ? load : undefined;
    const mayHavePaid = this.isUnderWay || load.pays;
    const neverLeft =
      !load.hasArrived &&
      code !== undefined &&
      (UNSENT_CODES.includes(code) || !(load.url || this.isAndroid));
    if (this.page !== undefined && code !== undefined && (neverLeft || !mayHavePaid)) {
      return PageFailure.kept;
    }
    this.isLost = mayHavePaid;
    return mayHavePaid ? PageFailure.unclear : PageFailure.failed;
  }

  onFinished(): void {
    this.isUnderWay = true;
  }

  /** A payment is being sent right now. */
  isSending(): boolean {
    return this.load?.pays === true && !this.isSilent();
  }

  /** A payment was sent, and no answer comes. */
  isSilent(): boolean {
    return this.load?.pays === true && Date.now() - this.load.since >= PATIENCE_MS;
  }

  /** A payment was sent, and nothing has said how it ended. */
  isUnclear(): boolean {
    return this.isUnderWay || this.load?.pays === true;
  }

  private readonly mayPayOn = (url?: string) => url !== undefined && this.isPaymentPage(url);

  /** What nobody has asked about is a form, on Android. */
  private findLoad(): Load {
    return this.load ?? this.begin(this.isAndroid && this.page !== undefined);
  }

  private begin(sendsForm: boolean): Load {
    // A form can be sent before its page has loaded to the last picture.
    const formPage = sendsForm ? [this.load?.url, this.page ?? ''].find(this.mayPayOn) : undefined;
    // The bank's own forms come back, too: they say nothing of the card.
    if (formPage !== undefined && (!this.isUnderWay || siteOf(formPage) === siteOf(this.formPage))) {
      this.formPage = pathOf(formPage);
    }
    const pays = formPage !== undefined || (sendsForm && this.isUnderWay);
    this.load = { pays, hasArrived: false, since: Date.now() };
    return this.load;
  }
}
