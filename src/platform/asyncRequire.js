// Every import() of the app comes here, as metro.config.js has it. The code that several of the later parts have in
// common is a file of its own, which the page names. It comes with the first of them instead of with the start.
const load = require('expo/internal/async-require-module');

/** Texts stand alone: they come before the app itself does. */
const isLanguage = (address = '') => address.includes('/texts-');

function asyncRequire(id, addresses, name) {
  const commonCode =
    typeof document !== 'undefined' && document.querySelector('link[data-common-code]')?.getAttribute('href');
  return commonCode && !isLanguage(addresses?.[id])
    ? globalThis.__loadBundleAsync(commonCode).then(() => load(id, addresses, name))
    : load(id, addresses, name);
}

module.exports = Object.assign(asyncRequire, load);
