// npm run bench: how fast the app starts and finds flights in a slowed browser, and how much it does on a phone, beside
// an empty app.
import { join } from 'node:path';
import {
  emptyAppRoot,
  ensureEmptyApp,
  ensureInstalled,
  ensureWebBuild,
  fail,
  findOrInstallChromium,
  follow,
  NO_CHROMIUM,
  root,
  run,
  startTypeScript,
  webRoot,
} from './lib/project.mjs';

ensureInstalled();
const chromium = findOrInstallChromium() ?? fail(NO_CHROMIUM);
ensureWebBuild();
ensureEmptyApp();
const phoneCode = run(process.execPath, ['--import', 'tsx', join(root, 'scripts', 'bench', 'phone.mjs')]);
if (phoneCode !== 0) {
  process.exit(phoneCode);
}
follow(
  startTypeScript('scripts/bench/bench.ts', {
    CHROMIUM_PATH: chromium,
    WEB_ROOT: webRoot,
    EMPTY_APP_ROOT: emptyAppRoot,
  }),
);
