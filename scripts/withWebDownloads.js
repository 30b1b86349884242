const { withAndroidManifest } = require('expo/config-plugins');

const PERMISSION = 'android.permission.WRITE_EXTERNAL_STORAGE';

/** Up to Android 9 whoever keeps a document from a web page is asked for it. Later nobody needs it. */
module.exports = function withWebDownloads(config) {
  return withAndroidManifest(config, (file) => {
    const { manifest } = file.modResults;
    const others = manifest['uses-permission'].filter(({ $ }) => $['android:name'] !== PERMISSION);
    const untilAndroid9 = { 'android:maxSdkVersion': '28', 'tools:replace': 'android:maxSdkVersion' };
    manifest['uses-permission'] = [...others, { $: { 'android:name': PERMISSION, ...untilAndroid9 } }];
    return file;
  });
};
