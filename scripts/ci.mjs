// The tests, then the phone builds: both bundles, their start and the native projects, so that they can't rot unseen.
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { ensureInstalled, root, run, runExpo } from './lib/project.mjs';

const countsFile = join(root, 'dist', 'test-counts.json');

rmSync(countsFile, { force: true });
ensureInstalled();
const testsSucceeded = run(process.execPath, ['scripts/test.mjs']) === 0;
const counts = existsSync(countsFile)
  ? JSON.parse(readFileSync(countsFile, 'utf8'))
  : { passed: 0, failed: 1 };
if (!testsSucceeded && counts.failed === 0) {
  counts.failed = 1;
}

function check(name, work) {
  console.log(`\n── ${name}`);
  counts[work() === 0 ? 'passed' : 'failed'] += 1;
}

check('Phone bundles', () =>
  runExpo(['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phones']),
);
check('Start of the phone apps', () =>
  run(process.execPath, ['--import', 'tsx', join(root, 'e2e', 'phone', 'smoke.mjs')]),
);
check('Native projects', () => run(process.execPath, [join(root, 'e2e', 'phone', 'nativeProjects.mjs')]));

console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exit(counts.failed === 0 ? 0 : 1);
