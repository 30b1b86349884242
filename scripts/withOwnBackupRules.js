const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const OWN = ['android:fullBackupContent', 'android:dataExtractionRules'];

/** The app's rules on Android's backup hold, whatever rules a vendor's SDK brings: the two can't be merged. */
module.exports = function withOwnBackupRules(config) {
  return withAndroidManifest(config, (file) => {
    AndroidConfig.Manifest.ensureToolsAvailable(file.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    const replaced = application.$['tools:replace']?.split(',') ?? [];
    // The project may be there already, and a build fails on a name that stands twice.
    application.$['tools:replace'] = [...new Set([...replaced, ...OWN])].join(',');
    return file;
  });
};
