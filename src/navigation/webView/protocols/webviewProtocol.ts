import { makePageScript } from '../contract/pageScript';

/** The app's half of one kind of page message, `M`. Every protocol sees every message. */
export abstract class WebviewProtocol<M = unknown> {
  /** Otherwise only the brand's own pages are heard. */
  readonly isForEverySite: boolean = false;

  constructor(protected readonly script = '') {}

  /** The page's half. */
  generate(extra = ''): string {
    return makePageScript(this.script, extra);
  }

  /** Nobody waits for a handling that takes its time, nor hears that it failed. */
  onMessage(message: unknown): void {
    if (this.shouldHandle(message)) {
      this.handle(message)?.catch(() => undefined);
    }
  }

  protected abstract shouldHandle(message: unknown): message is M;
  protected abstract handle(message: M): void | Promise<void>;
}
