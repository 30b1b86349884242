// npm run bench: how fast the app starts and finds flights in a slowed browser, and how much it does on a phone, beside
// an empty app.
import { join } from 'node:path';
import {
  emptyAppRoot,
  ensureChromium,
  ensureEmptyApp,
  ensureInstalled,
  ensureWebBuild,
  follow,
  root,
  run,
  startTypeScript,
  webRoot,
} from './lib/project.mjs';

ensureInstalled();
const chromium = ensureChromium();
ensureWebBuild();
ensureEmptyApp();
run(process.execPath, ['--import', 'tsx', join(root, 'scripts', 'bench', 'phone.mjs')]);
follow(
  startTypeScript('scripts/bench/bench.ts', {
    CHROMIUM_PATH: chromium,
    WEB_ROOT: webRoot,
    EMPTY_APP_ROOT: emptyAppRoot,
  }),
);
