// npm start: the app and the company's back end on this machine, at one address. Ctrl-C ends both.
import { ensureInstalled, ensureWebBuild, follow, startTypeScript, webRoot } from './lib/project.mjs';

ensureInstalled();
ensureWebBuild();
follow(startTypeScript('sandbox/server.ts', { WEB_ROOT: webRoot }));
