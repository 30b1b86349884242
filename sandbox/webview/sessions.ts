/** What the app's web view hands over before it opens a page. */
export interface WebviewSession {
  /** For the first request only, as on phones. */
  headers?: Record<string, string>;
  /** How far down the next page opens: the traveller comes back to it. */
  top?: number;
  /** Script that runs before a page's content. */
  before?: string;
  /** Script that runs when a page has loaded. */
  after?: string;
  /** JSON text that pages can read. */
  object?: string;
  /** What a page's form says, for the next page. */
  form?: PageForm;
}

interface PageForm {
  /** The page that sends it. */
  origin: string;
  body: Buffer;
}

const KEPT_SESSIONS = 100;

export class WebviewSessions {
  #sessions = new Map<string, WebviewSession>();

  set(id: string, session: WebviewSession): void {
    // A second tap on a button hands over again, while the form that the first has left waits for its page.
    const form = this.#sessions.get(id)?.form;
    this.#sessions.delete(id);
    this.#sessions.set(id, { ...session, form });
    if (this.#sessions.size > KEPT_SESSIONS) {
      const [oldest] = this.#sessions.keys();
      this.#sessions.delete(oldest);
    }
  }

  get(id: string): WebviewSession | undefined {
    return this.#sessions.get(id);
  }

  takeForm(id: string): PageForm | undefined {
    const session = this.#sessions.get(id);
    const form = session?.form;
    delete session?.form;
    return form;
  }

  takeTop(id: string): number | undefined {
    const session = this.#sessions.get(id);
    const top = session?.top;
    delete session?.top;
    return top;
  }

  takeHeaders(id: string): Record<string, string> {
    const session = this.#sessions.get(id);
    const headers = session?.headers ?? {};
    delete session?.headers;
    return headers;
  }
}
