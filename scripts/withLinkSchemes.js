const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

/** Lets the app ask whether the phone can open links of these schemes. For others phones always answer no. */
module.exports = function withLinkSchemes(config, { schemes }) {
  const withPlist = withInfoPlist(config, (file) => {
    const declared = file.modResults.LSApplicationQueriesSchemes ?? [];
    file.modResults.LSApplicationQueriesSchemes = [...new Set([...declared, ...schemes])];
    return file;
  });
  return withAndroidManifest(withPlist, (file) => {
    const { manifest } = file.modResults;
    const intents = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent: intents }];
    return file;
  });
};
