// npm run bench: how fast the app starts and finds flights in a slowed browser, beside an empty app.
import {
  emptyAppRoot,
  ensureChromium,
  ensureEmptyApp,
  ensureInstalled,
  ensureWebBuild,
  follow,
  startTypeScript,
  webRoot,
} from './lib/project.mjs';

ensureInstalled();
const chromium = ensureChromium();
ensureWebBuild();
ensureEmptyApp();
follow(
  startTypeScript('scripts/bench/bench.ts', {
    CHROMIUM_PATH: chromium,
    WEB_ROOT: webRoot,
    EMPTY_APP_ROOT: emptyAppRoot,
  }),
);
