// npm run build: the app for browsers, led to the company's back end, in dist/web.
import { buildForBrowser, ensureInstalled, webRoot } from './lib/project.mjs';

ensureInstalled();
buildForBrowser(webRoot);
