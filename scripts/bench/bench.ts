// How fast the app is, and how heavy. It prints figures and judges nothing.
import type { Browser } from '@playwright/test';
import { App, undisturbed } from '../../e2e/fixtures';
import { choosePlace, find } from '../../e2e/flightSearch';
import { startSandbox } from '../../sandbox/server';
import { FirebaseRemoteConfigKeys } from '../../src/core/config/firebaseRemoteConfigKeys';
import { measureFlightResults } from './flightResults';
import { measureHome } from './home';
import { measureHotelResults } from './hotelResults';
import { launch, newTraveller, SLOWDOWN, slowDown } from './slowPage';
import { measureStart } from './start';
import { measureSuggestions } from './suggestions';
import { measureTravellersStep } from './travellersStep';
import { measureTrips } from './trips';

async function measureFirstScreen(browser: Browser, address: string): Promise<void> {
  const page = await (await newTraveller(browser)).newPage();
  await new App(page, address).open();
  await measureHome(page);
}

async function measureSearch(browser: Browser, address: string): Promise<void> {
  const page = await (await newTraveller(browser)).newPage();
  await new App(page, address).open();
  await find(page);
  await slowDown(page, SLOWDOWN);
  await measureSuggestions(page);
  await choosePlace(page, 'Origin', 'Rome');
  // Every order has other flights at its top.
  await choosePlace(page, 'Destination', 'New York');
  await measureFlightResults(page);
}

async function measureHotels(browser: Browser, address: string): Promise<void> {
  const page = await (await newTraveller(browser)).newPage();
  const app = new App(page, address);
  await app.configure({
    [FirebaseRemoteConfigKeys.HotelNativeResultsEnabled]: true,
    [FirebaseRemoteConfigKeys.ShowHotelPartialResults]: true,
  });
  await app.open();
  await app.tab('Hotels').click();
  await page.getByRole('button', { name: 'Destination, City' }).click();
  await page.keyboard.type('rom');
  await page.getByRole('button', { name: 'Rome, Italy', exact: true }).click();
  await slowDown(page, SLOWDOWN);
  await measureHotelResults(page);
}

async function measureCheckout(browser: Browser, address: string): Promise<void> {
  const page = await (await newTraveller(browser)).newPage();
  await new App(page, address).open();
  await find(page);
  await measureTravellersStep(page);
}

async function measureSignedIn(browser: Browser, address: string): Promise<void> {
  const app = new App(await (await newTraveller(browser)).newPage(), address);
  await app.open();
  await measureTrips(app);
}

async function run({ WEB_ROOT, EMPTY_APP_ROOT }: NodeJS.ProcessEnv): Promise<void> {
  const sandbox = await startSandbox({ port: 0, webRoot: WEB_ROOT });
  const emptyApp = await startSandbox({ port: 0, webRoot: EMPTY_APP_ROOT });
  const browser = await launch();
  const page = await browser.newPage();
  await new App(page, sandbox.address).configure(undisturbed);
  await page.close();

  console.log(`In a browser that is slowed ${SLOWDOWN} times; medians of several runs.`);
  await measureStart(browser, sandbox.address, emptyApp.address);
  await measureFirstScreen(browser, sandbox.address);
  await measureSearch(browser, sandbox.address);
  await measureHotels(browser, sandbox.address);
  await measureCheckout(browser, sandbox.address);
  await measureSignedIn(browser, sandbox.address);
  await browser.close();
  await Promise.all([sandbox.close(), emptyApp.close()]);
}

run(process.env).catch((error) => {
  console.error(error);
  process.exit(1);
});
