// npm test: types, lint, unit and component tests, the browser journeys. The counts go to dist/test-counts.json.
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  ensureInstalled,
  ensureWebBuild,
  findOrInstallChromium,
  NO_CHROMIUM,
  root,
  run,
  webRoot,
} from './lib/project.mjs';

const results = join(root, 'dist', 'test-results');
const counts = { passed: 0, failed: 0 };
const bin = (name, ...path) => [join(root, 'node_modules', name, ...path)];

function check(name, command, args, env) {
  console.log(`\n── ${name}`);
  const succeeded = run(command, args, { env }) === 0;
  return succeeded;
}

function checkOnce(name, args) {
  counts[check(name, process.execPath, args) ? 'passed' : 'failed'] += 1;
}

/** Runs a test runner that writes a report, and counts what the report says. */
function checkTests(name, args, env, reportName, read) {
  const report = join(results, reportName);
  const succeeded = check(name, process.execPath, args(report), { ...env, REPORT: report });
  const { passed, failed } = existsSync(report)
    ? read(JSON.parse(readFileSync(report, 'utf8')))
    : { passed: 0, failed: 0 };
  counts.passed += passed;
  // A runner that stops without a failing test (a file that can't be read, say) has failed all the same.
  counts.failed += succeeded ? failed : Math.max(failed, 1);
}

const jest = (timeZone, ...selection) =>
  checkTests(
    `Unit and component tests (${timeZone})`,
    (report) => [
      ...bin('jest', 'bin', 'jest.js'),
      '--json',
      `--outputFile=${report}`,
      '--silent',
      ...selection,
    ],
    { TZ: timeZone },
    `jest-${timeZone.replace('/', '-')}.json`,
    ({ numPassedTests, numFailedTests }) => ({ passed: numPassedTests, failed: numFailedTests }),
  );

ensureInstalled();
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

checkOnce('Types', [...bin('ts7', 'bin', 'tsc'), '--noEmit', '-p', '.']);
checkOnce('Lint', [...bin('@biomejs', 'biome', 'bin', 'biome'), 'check', '--error-on-warnings', '.']);
jest('Europe/Berlin');
// A calendar day must stay the same day west of Greenwich, too.
jest('America/New_York', '--selectProjects', 'logic');
jest('UTC', 'src/core/services/dates');
// Where summer time begins at midnight, a day may lack its first hour.
jest('Africa/Cairo', 'hotelDetailAdapters', 'flightOffer');

const chromium = findOrInstallChromium();
if (chromium) {
  ensureWebBuild();
  checkTests(
    'Browser journeys',
    () => [...bin('@playwright', 'test', 'cli.js'), 'test'],
    { CHROMIUM_PATH: chromium, WEB_ROOT: webRoot },
    'journeys.json',
    ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
  );
} else {
  console.error(`\n${NO_CHROMIUM}`);
  counts.failed += 1;
}

writeFileSync(join(root, 'dist', 'test-counts.json'), JSON.stringify(counts));
console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exit(counts.failed === 0 ? 0 : 1);
