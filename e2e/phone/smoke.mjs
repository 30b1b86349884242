import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { fail, root, runExpo } from '../../scripts/lib/project.mjs';
import { resolveAddress } from '../../src/platform/address.ts';
import { storedConsent } from '../storedConsent.ts';
import { startPhone } from './phone.mjs';

const PATIENCE_MS = 20_000;
const output = join(root, 'dist', 'phone-code');

// Unlike the bundles for real phones this code can be read, by Node and in a stack.
const form = ['--no-bytecode', '--no-minify', '--output-dir', output];
if (runExpo(['export', '--platform', 'android', '--platform', 'ios', ...form]) !== 0) {
  fail('The code for phones could not be built.');
}
const { fileMetadata } = JSON.parse(readFileSync(join(output, 'metadata.json'), 'utf8'));

// An endless loop in the app would keep this thread from ending itself.
const end = `require('fs').writeSync(2, 'The app hangs.'); process.kill(${process.pid})`;
new Worker(`setTimeout(() => { ${end} }, ${10 * PATIENCE_MS})`, { eval: true }).unref();

process.env.EXPO_PUBLIC_SANDBOX = (await startSandbox({ port: 0 })).address;
for (const system of ['android', 'ios']) {
  await searchFlight(system);
  console.log(`The app for ${system} starts and finds flights.`);
}
process.exit();

async function searchFlight(system) {
  const phone = startPhone({
    bundle: join(output, fileMetadata[system].bundle),
    storage: { 'consent-store': storedConsent },
    request: (address, settings) => fetch(resolveAddress(address), settings),
    onError: ({ message, stack }) => {
      const calls = stack.map(({ methodName }) => methodName).join(' < ');
      fail(`The app for ${system} fails: ${message}\nin ${calls}`);
    },
  });

  const nameOf = ({ props, children }) =>
    props.accessibilityLabel ?? props.text ?? children.map(nameOf).join(' ');
  const find = async (name) => {
    for (const start = Date.now(); Date.now() - start < PATIENCE_MS; await wait(50)) {
      const view = phone.getViews().findLast((view) => view.props.onClick && nameOf(view).includes(name));
      if (view) {
        return view;
      }
    }
    const texts = phone.getViews().flatMap(({ props }) => props.text || []);
    return fail(`The app for ${system} doesn’t show “${name}”, but: ${texts.join(' · ')}`);
  };
  const press = async (name) => phone.tell(await find(name), 'topClick');
  const choosePlace = async (field, city, code) => {
    await press(`${field}, `);
    phone.tell(await find('Search for a city'), 'topChange', { text: city });
    await press(`${city} (${code})`);
  };

  await find('Explore');
  // The invitation to sign in lies over the tabs.
  await press('Close');
  await press('Find');
  await choosePlace('Origin', 'Rome', 'ROM');
  await choosePlace('Destination', 'London', 'LON');
  await press('Find');
  await find('/person');
}
