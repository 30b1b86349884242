/** What the phones, the stores and the app itself call this build. */
export const appIdentity = {
  name: 'Vantoro',
  version: '1.0.0',
  buildNumber: 100,
  bundleId: 'com.vantoro.app',
};
