import { test as base, expect, type FrameLocator, type Page } from '@playwright/test';
import type { RemoteValues } from '../sandbox/remoteConfig';
import { startSandbox } from '../sandbox/server';
import { FirebaseRemoteConfigKeys } from '../src/core/config/firebaseRemoteConfigKeys';
import { clockAhead, putClockAhead } from './clock';
import { Outside } from './outside';
import { storedConsent } from './storedConsent';

/** What a traveller does in every journey. */
export class App {
  constructor(
    readonly page: Page,
    private readonly address: string,
  ) {}

  /** Opens the app as someone who has chosen what it may send. */
  async open(path = '/'): Promise<void> {
    await this.page.addInitScript(storeConsent, storedConsent);
    await this.page.goto(this.address + path);
  }

  /** Opens the app as a newcomer, whom it asks first. */
  async openAnew(): Promise<void> {
    await this.page.goto(this.address);
  }

  tab(name: string) {
    return this.page.getByRole('tab', { name });
  }

  /** Signs in on the sandbox's page, from the profile. */
  async signInAs(name: string): Promise<void> {
    await this.tab('Sign in').click();
    const signInPage = this.page.waitForEvent('popup');
    await this.page.getByRole('button', { name: 'Sign in or register' }).click();
    await (await signInPage).getByText(name).click();
    await expect(this.page.getByRole('heading', { name })).toBeVisible();
  }

  /** Changes what remote configuration answers from the next start on. */
  async configure(values: RemoteValues): Promise<void> {
    await this.tellSandbox('PUT', 'configuration', values);
  }

  async tellSandbox(method: 'POST' | 'PUT', operation: string, data?: object): Promise<void> {
    const reply = await this.page.request.fetch(`${this.address}/sandbox/api/${operation}`, { method, data });
    expect(reply.ok()).toBe(true);
  }
}

/** Without the invitations and questions that would lie over whatever is looked at. */
export const undisturbed: RemoteValues = {
  [FirebaseRemoteConfigKeys.ShouldShowSignInScreenAtStartup]: false,
  [FirebaseRemoteConfigKeys.PushNotificationsEnabled]: false,
  [FirebaseRemoteConfigKeys.StoreRatingConfiguration]: JSON.stringify({
    enabled: false,
    frequency: 999,
    touchPoints: [],
  }),
};

/** For journeys of the web pages, which serve where the app's own screens are switched off. */
export const webPagesOnly: RemoteValues = {
  [FirebaseRemoteConfigKeys.HotelNativeResultsEnabled]: false,
  [FirebaseRemoteConfigKeys.DpNativeResultsEnabled]: false,
  [FirebaseRemoteConfigKeys.IsNativeCheckoutEnabled]: false,
  [FirebaseRemoteConfigKeys.IsCheckoutFareScreenEnabled]: false,
};

/** Fills in the card on one of the company's payment pages, and pays. */
export async function payByCard(page: FrameLocator, card = '4242 4242 4242 4242'): Promise<void> {
  await page.getByLabel('Card number').fill(card);
  await page.getByLabel('Valid until').fill('09/30');
  await page.getByLabel('Security code').fill('123');
  // A tap right after the page has scrolled may not reach it.
  await page.getByRole('button', { name: /^Pay/ }).press('Enter');
}

function storeConsent(consent: string): void {
  localStorage.setItem('consent-store', localStorage.getItem('consent-store') ?? consent);
}

/** Each worker has a sandbox of its own, which starts afresh for every journey. */
export const test = base.extend<{ app: App; outside: Outside }, { sandboxAddress: string }>({
  sandboxAddress: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner wants it so.
    async ({}, use) => {
      const sandbox = await startSandbox({ port: 0, webRoot: process.env.WEB_ROOT ?? 'dist/web' });
      await use(sandbox.address);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  context: async ({ context }, use) => {
    if (clockAhead) {
      await context.addInitScript(putClockAhead, clockAhead);
    }
    await use(context);
  },
  app: async ({ page, sandboxAddress }, use) => {
    const app = new App(page, sandboxAddress);
    await app.tellSandbox('POST', 'reset');
    await app.configure(undisturbed);
    await use(app);
  },
  outside: ({ page, sandboxAddress }, use) => use(new Outside(page, sandboxAddress)),
});

export { expect };
