import { expect, type Page } from '@playwright/test';

/** Longer than the app collects events before it sends them. */
const BATCH_TIMEOUT = 15_000;

type Event = {
  type: string;
  name?: string;
  userId?: string | null;
  parameters?: Record<string, string>;
  userProperties?: Record<string, string>;
  consentMode?: Record<string, boolean>;
};

/** What has left the device, as the sandbox received it. */
export class Outside {
  constructor(
    private readonly page: Page,
    private readonly address: string,
  ) {}

  private async read<T>(list: string): Promise<T[]> {
    const reply = await this.page.request.get(`${this.address}/sandbox/api/${list}`);
    return (await reply.json()).map(({ body }: { body: T }) => body);
  }

  events = () => this.read<Event>('telemetry');

  async subConsents() {
    const consents = await this.read<{ actionPoints: { subConsents: object }[] }>('consents');
    return consents.map(({ actionPoints }) => actionPoints[0].subConsents);
  }

  /** Waits for the event, after which everything before it has arrived too. */
  async waitFor(name: string, action?: string): Promise<Event> {
    const find = async () =>
      (await this.events()).findLast(
        (event) => event.name === name && (!action || event.parameters?.event_action === action),
      );
    await expect.poll(find, { timeout: BATCH_TIMEOUT }).toBeDefined();
    return (await find()) as Event;
  }
}
