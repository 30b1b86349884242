// How much the phone app has to do, on the played phone. It counts: a count is the same on every machine.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { buildSettings } from '../../e2e/phone/placeholderSettings.mjs';
import { createUsedPhone, open } from '../../e2e/phone/traveller.mjs';
import { startSandbox } from '../../sandbox/server.ts';
import { people } from '../../sandbox/world/people.ts';
import { fail, root, runExpo } from '../lib/project.mjs';
import { megabytes, print } from './figures.ts';
import { measureStart, takeCalls } from './phoneCalls.mjs';

const STARTS = 5;
const KEEPING_MS = 8000;
/** Has 200 past trips. */
const TRAVELLER = people.find(({ profile }) => profile.name === 'Carla');

function build(name, project) {
  const output = join(root, 'dist', 'phone-code', name);
  const form = ['--no-bytecode', '--no-minify', '--output-dir', output];
  if (runExpo(['export', '--platform', 'android', ...form], buildSettings.played, project) !== 0) {
    fail('The code for phones could not be built.');
  }
  const { fileMetadata } = JSON.parse(readFileSync(join(output, 'metadata.json'), 'utf8'));
  return join(output, fileMetadata.android.bundle);
}

/** A start is drawn in one step more or less, so the middle of several counts: each where no other app is running. */
async function measureStarts(bundle) {
  const starts = [];
  for (let run = 0; run < STARTS; run += 1) {
    const start = fork(join(import.meta.dirname, 'phoneStart.mjs'), [bundle]);
    start.once('exit', (code) => code && process.exit(code));
    const [figures] = await once(start, 'message');
    starts.push(figures);
  }
  return starts.sort((one, other) => one.calls - other.calls)[Math.floor(STARTS / 2)];
}

/** From the tap on "Sign in" until all trips are on the device, and the next start. */
async function measureSignedIn(bundle) {
  const memory = createUsedPhone();
  const onInvitation = () => takeCalls(bundle);
  const { press, find } = await open(
    { name: 'The app', bundle },
    { memory, person: TRAVELLER, onInvitation },
  );
  await press('My trips');
  await find(' - ');
  await wait(KEEPING_MS);
  const { keyStore } = takeCalls(bundle);
  return { keyStore, start: await measureStart(bundle, memory) };
}

async function countCardViews(bundle) {
  const { phone, find, press, choosePlace } = await open({ name: 'The app', bundle });
  const countIn = ({ children }) => 1 + children.reduce((sum, child) => sum + countIn(child), 0);
  const countOf = (id) => countIn(phone.getViews().find(({ props }) => props.testID === id));
  await press('Find');
  await choosePlace('Origin', 'Rome', 'Rome (ROM) - ');
  await choosePlace('Destination', 'London', 'London (LON) - ');
  await press('Find');
  await find(/[1-9]\d*\/person/);
  return countOf('#0FlightResultsPressableTestID');
}

process.env.EXPO_PUBLIC_SANDBOX = (await startSandbox({ port: 0 })).address;
const bundle = build('played');
const emptyBundle = build('empty', join(root, 'scripts', 'bench', 'emptyApp'));
const empty = await measureStarts(emptyBundle);
const app = await measureStarts(bundle);
const signedIn = await measureSignedIn(bundle);

const compare = (name, figure, goal, write = String) => {
  const ratio = (app[figure] / empty[figure]).toFixed(2);
  return [name, write(app[figure]), write(empty[figure]), ratio, goal];
};
print('A phone’s work until the tabs show', [
  ['', 'app', 'empty app', 'ratio', ''],
  compare('function calls', 'calls', 'goal: 2.05 or less'),
  compare('modules', 'modules', ''),
  compare('views', 'views', ''),
  compare('code, as text', 'code', '', megabytes),
  ['looks into the key store', String(app.keyStore), '', '', '7 or less'],
  ['the same, from the sign-in to 200 trips', String(signedIn.keyStore), '', '', '20 or less'],
  ['function calls in the next three seconds', String(app.later), '', '', '280000 or less'],
  ['function calls, signed in with 200 trips', String(signedIn.start.calls), '', '', '100000 or less'],
  ['views of a flight card', String(await countCardViews(bundle)), '', '', '55 or less'],
]);
process.exit();
