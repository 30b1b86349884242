import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import { remoteValues } from '../../sandbox/remoteConfig.ts';
import { startSandbox } from '../../sandbox/server.ts';
import { fail, root, runExpo } from '../../scripts/lib/project.mjs';
import { resolveAddress } from '../../src/platform/address.ts';
import { storedConsent } from '../storedConsent.ts';
import { startPhone } from './phone.mjs';
import { buildSettings } from './placeholderSettings.mjs';

const PATIENCE_MS = 20_000;

/** What the app uses of the vendors' native parts: their SDKs run, and have not been given up for the played services. */
const VENDORS_FUNCTIONS = [
  'NativeRNFBTurboAnalytics.logEvent',
  'NativeRNFBTurboConfig.fetch',
  'RNAppsFlyer.startSdk',
  'RNSentry.initNativeSdk',
];

const apps = Object.entries(buildSettings).flatMap(([services, settings]) => {
  const output = join(root, 'dist', 'phone-code', services);
  // Unlike the bundles for real phones this code can be read, by Node and in a stack.
  const form = ['--no-bytecode', '--no-minify', '--output-dir', output];
  if (runExpo(['export', '--platform', 'android', '--platform', 'ios', ...form], settings) !== 0) {
    fail('The code for phones could not be built.');
  }
  const { fileMetadata } = JSON.parse(readFileSync(join(output, 'metadata.json'), 'utf8'));
  return ['android', 'ios'].map((system) => ({
    name: `The app for ${system} (services: ${services})`,
    bundle: join(output, fileMetadata[system].bundle),
    vendorsFunctions: services === 'vendors' ? VENDORS_FUNCTIONS : [],
  }));
});

// An endless loop in the app would keep this thread from ending itself.
const end = `require('fs').writeSync(2, 'The app hangs.'); process.kill(${process.pid})`;
new Worker(`setTimeout(() => { ${end} }, ${20 * PATIENCE_MS})`, { eval: true }).unref();

process.env.EXPO_PUBLIC_SANDBOX = (await startSandbox({ port: 0 })).address;
for (const app of apps) {
  await searchFlight(app);
  await chooseHotelOnMap(app);
  console.log(`${app.name} starts, finds flights and shows hotels on the map.`);
}
process.exit();

async function searchFlight(app) {
  const { phone, find, press, choosePlace } = await open(app);
  await press('Find');
  await choosePlace('Origin', 'Rome', 'Rome (ROM) - ');
  await choosePlace('Destination', 'London', 'London (LON) - ');
  await press('Find');
  // The app draws one for nothing ahead, to be faster here.
  await find(/[1-9]\d*\/person/);

  const used = VENDORS_FUNCTIONS.filter((name) => phone.usedFunctions.has(name));
  if (used.join() !== app.vendorsFunctions.join()) {
    fail(`${app.name} uses of the vendors’ SDKs: ${used.join(', ') || 'nothing'}`);
  }
}

async function chooseHotelOnMap(app) {
  const { find, press, choosePlace } = await open(app);
  await press('Hotels');
  await choosePlace('Destination', 'Rome, Italy', /^Rome, Italy$/);
  await press('Find');
  await press('Map');
  await press(/, £\d+$/);
  await find('/night');
}

/** Starts the app of a traveller who comes back, and gives the means to use it. */
async function open({ name: app, bundle }) {
  const phone = startPhone({
    bundle,
    remoteValues,
    storage: { 'consent-store': storedConsent },
    request: (address, settings) => fetch(resolveAddress(address), settings),
    onError: ({ message, stack }) => {
      const calls = stack.map(({ methodName }) => methodName).join(' < ');
      fail(`${app} fails: ${message}\nin ${calls}`);
    },
  });

  const nameOf = ({ props, children }) =>
    props.accessibilityLabel ?? props.text ?? children.map(nameOf).join(' ');
  const findNow = (name) =>
    phone
      .getViews()
      .findLast(
        (view) =>
          view.props.onClick &&
          !view.props.accessibilityState?.disabled &&
          (name.test ? name.test(nameOf(view)) : nameOf(view).includes(name)),
      );
  const waitUntil = async (read, expectation) => {
    for (const start = Date.now(); Date.now() - start < PATIENCE_MS; await wait(50)) {
      const result = read();
      if (result) {
        return result;
      }
    }
    const texts = phone.getViews().flatMap(({ props }) => props.text || []);
    return fail(`${app} doesn’t ${expectation}, but shows: ${texts.join(' · ')}`);
  };
  const find = (name) => waitUntil(() => findNow(name), `show “${name}”`);
  const press = async (name) => phone.tell(await find(name), 'topClick');
  const choosePlace = async (field, text, place) => {
    await press(`${field}, `);
    phone.tell(await find('Search for a '), 'topChange', { text });
    await press(place);
    await waitUntil(() => !findNow('Search for a '), 'close the list of places');
  };

  await find('Explore');
  // The invitation to sign in lies over the tabs.
  await press('Close');
  return { phone, find, press, choosePlace };
}
