// The device's language in logic tests; a test that needs another one sets it before it imports the app.
module.exports = { getLocales: () => [{ languageTag: process.env.TEST_LOCALE ?? 'en-US' }] };
