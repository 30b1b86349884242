import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const TRAVELLER = 'Giulia Marchetti';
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
class Outside {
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

const accept = (page: Page) => page.getByRole('button', { name: 'Accept all' }).click();
const deny = (page: Page) => page.getByRole('button', { name: 'Deny all' }).click();
async function allowMeasurementOnly(page: Page) {
  await page.getByRole('button', { name: 'Manage cookies' }).click();
  await page.getByRole('switch', { name: 'Measurement' }).click();
  await page.getByRole('button', { name: 'Save' }).click();
}

test('before a choice nothing tells who the traveller is, and there is no way past it', async ({
  app,
  page,
  sandboxAddress,
}) => {
  await page.goto(sandboxAddress);
  await expect(page.getByRole('heading', { name: 'We value your privacy' })).toBeVisible();
  await page.getByRole('button', { name: 'Manage cookies' }).click();
  await page.getByRole('switch', { name: 'Select all' }).click();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByRole('switch', { name: 'Select all' })).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Accept all' })).toBeVisible();
  await expect(app.tab('Explore')).toBeHidden();

  const outside = new Outside(page, sandboxAddress);
  const event = await outside.waitFor('element_clicked', 'manageSettings');
  expect(event).toMatchObject({
    userId: null,
    parameters: { user_uid: '', user_session_id: '', mmp_user: '' },
  });
  expect((await outside.events()).filter(({ type }) => type !== 'analytics')).toEqual([]);
  expect(await outside.subConsents()).toEqual([]);
});

for (const { name, choose, codes, isMeasured, isIdentified, subConsents } of [
  {
    name: 'all accepted',
    choose: accept,
    codes: '0,2,3,4',
    isMeasured: true,
    isIdentified: true,
    subConsents: ['GRANTED', 'GRANTED', 'GRANTED', 'GRANTED'],
  },
  {
    name: 'all denied',
    choose: deny,
    codes: '0',
    isMeasured: false,
    isIdentified: false,
    subConsents: ['GRANTED', 'DENIED', 'DENIED', 'DENIED'],
  },
  {
    name: 'only measurement allowed',
    choose: allowMeasurementOnly,
    codes: '0,3',
    isMeasured: true,
    isIdentified: false,
    subConsents: ['GRANTED', 'DENIED', 'GRANTED', 'DENIED'],
  },
]) {
  test(`with ${name} exactly that leaves the device`, async ({ app, page, sandboxAddress }) => {
    await page.goto(sandboxAddress);
    await choose(page);
    await expect(app.tab('Explore')).toBeVisible();
    await app.signInAs(TRAVELLER);

    const outside = new Outside(page, sandboxAddress);
    const event = await outside.waitFor('sign_in', 'login_success');
    expect(event.userProperties?.consent).toBe(codes);
    expect(event.consentMode).toEqual({
      analytics_storage: true,
      ad_storage: codes === '0,2,3,4',
      ad_user_data: codes === '0,2,3,4',
      ad_personalization: codes === '0,2,3,4',
    });
    expect(Boolean(event.userId)).toBe(isIdentified);
    expect(Boolean(event.parameters?.user_accountId)).toBe(isIdentified);
    expect(Boolean(event.parameters?.mmp_user)).toBe(isMeasured);
    const types = (await outside.events()).map(({ type }) => type);
    expect(types.includes('attribution_start')).toBe(isMeasured);

    const [TECHNICAL, DATA_TRANSFER, MEASUREMENT, PERSONALISATION] = subConsents;
    expect(await outside.subConsents()).toEqual([{ TECHNICAL, DATA_TRANSFER, MEASUREMENT, PERSONALISATION }]);
  });
}
