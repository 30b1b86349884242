const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const OWN = ['android:fullBackupContent', 'android:dataExtractionRules'];

/** The app's rules on Android's backup hold, whatever rules a vendor's SDK brings: the two can't be merged. */
module.exports = function withOwnBackupRules(config) {
  return withAndroidManifest(config, (file) => {
    AndroidConfig.Manifest.ensureToolsAvailable(file.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    application.$['tools:replace'] = [application.$['tools:replace'], ...OWN].filter(Boolean).join(',');
    return file;
  });
};
