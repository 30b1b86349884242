const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Android would throw away the screens, and a payment's page with them, when the app's language changes. The app begins
 * anew by itself, when nothing speaks against it: src/app/restartInNewLanguage.ts.
 */
module.exports = (config) =>
  withAndroidManifest(config, (file) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults).$;
    activity['android:configChanges'] += '|locale|layoutDirection';
    return file;
  });
