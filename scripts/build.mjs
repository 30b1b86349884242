// npm run build: the app for browsers, led to the company's back end, in dist/web.
import { ensureInstalled, exportForBrowser, webRoot } from './lib/project.mjs';

ensureInstalled();
exportForBrowser(webRoot);
