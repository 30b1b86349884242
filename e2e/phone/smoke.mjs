import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { people } from '../../sandbox/world/people.ts';
import { fail, root, runExpo } from '../../scripts/lib/project.mjs';
import { createMemory } from './phone.mjs';
import { buildSettings } from './placeholderSettings.mjs';
import { createUsedPhone, open, PATIENCE_MS } from './traveller.mjs';

/** Until the app would show that the connection is lost. */
const NOTE_DELAY_MS = 300;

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
    system,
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
  await openBoardingPass(app);
  console.log(`${app.name} starts, finds flights, shows hotels on the map and a boarding pass.`);
}
process.exit();

async function searchFlight(app) {
  const memory = createUsedPhone();
  const { phone, find, press, choosePlace, waitUntil } = await open(app, { memory });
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

  memory.language = 'de-DE';
  phone.emit('appStateDidChange', { app_state: 'active' });
  await waitUntil(() => phone.usedFunctions.has('reloadAppAsync'), 'begin anew in the new language');
}

async function chooseHotelOnMap(app) {
  const traveller = await open(app);
  const { find, press, choosePlace } = traveller;
  await press('Hotels');
  await choosePlace('Destination', 'Rome, Italy', /^Rome, Italy$/);
  await press('Find');
  await press('Map');
  await press(/, £\d+$/);
  await find('/night');
  if (app.system === 'ios') {
    await press('/night');
    await loseConnectionOverPhoto(traveller);
  }
}

/** iOS shows one modal at a time, so the note of the lost connection has to wait until the photo is closed. */
async function loseConnectionOverPhoto({ phone, find, findView, press }) {
  await find('Choose room');
  phone.tell(await findView('HotelDetailGalleryCarousel'), 'topAccessibilityTap');
  await press('Photo 3 of ');
  await findView('FullScreenImagePages');
  phone.emit('netInfo.networkStatusDidChange', { type: 'none', isConnected: false });
  await wait(NOTE_DELAY_MS);
  await press('Close');
  await press('OK');
}

/** What only phones have: the system's sign-in page, the key chain, encrypted files, the viewer of documents. */
async function openBoardingPass(app) {
  const memory = createUsedPhone();
  const { press, findView } = await open(app, { memory, person: people[0] });
  await press('My trips');
  await press('Rome - London');
  await press(/^Boarding pass\(es\)$/);
  await press('View PDF');
  await findView('RNPDFPdfView');

  // An iPhone’s key chain outlives the app. Only who is signed out gets the invitation that this answers.
  if (app.system === 'ios') {
    await open(app, { memory: { ...createMemory(), keyChain: memory.keyChain }, isNew: true });
  } else {
    await signInLate(app);
  }
}

/** For a code in the mail the traveller leaves the sign-in page. Back in the app, Android counts the page as closed. */
async function signInLate(app) {
  const onSignInPage = (phone) => phone.emit('appStateDidChange', { app_state: 'active' });
  const { find } = await open(app, { person: people[0], onSignInPage });
  await find('Account');
}
