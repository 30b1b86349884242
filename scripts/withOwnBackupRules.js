const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const OWN = ['android:fullBackupContent', 'android:dataExtractionRules'];

/**
 * What a new phone gets. An include shuts out all that isn't named, such as the cookies of web pages, which hold the
 * login. The plain storage is a database, whose latest entries may lie in the file beside it. With the attribution
 * service's file a new installation would count as the old one.
 */
const RULES = `
    <include domain="sharedpref" path="."/>
    <exclude domain="sharedpref" path="SecureStore"/>
    <exclude domain="sharedpref" path="appsflyer-data"/>
    <include domain="database" path="RKStorage"/>
    <include domain="database" path="RKStorage-wal"/>`;

/** By the names of expo-secure-store's own rules, which the manifest asks for: the app's files take their place. */
const FILES = {
  // Up to Android 11.
  'secure_store_backup_rules.xml': `<full-backup-content>${RULES}
</full-backup-content>`,
  'secure_store_data_extraction_rules.xml': `<data-extraction-rules>
  <cloud-backup>${RULES}
  </cloud-backup>
  <device-transfer>${RULES}
  </device-transfer>
</data-extraction-rules>`,
};

/** The app's rules on Android's backup hold, whatever rules a vendor's SDK brings: the two can't be merged. */
module.exports = function withOwnBackupRules(config) {
  const withFiles = withDangerousMod(config, [
    'android',
    (file) => {
      const folder = join(file.modRequest.platformProjectRoot, 'app', 'src', 'main', 'res', 'xml');
      mkdirSync(folder, { recursive: true });
      for (const [name, rules] of Object.entries(FILES)) {
        writeFileSync(join(folder, name), `<?xml version="1.0" encoding="utf-8"?>\n${rules}\n`);
      }
      return file;
    },
  ]);
  return withAndroidManifest(withFiles, (file) => {
    AndroidConfig.Manifest.ensureToolsAvailable(file.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    const replaced = application.$['tools:replace']?.split(',') ?? [];
    // The project may be there already, and a build fails on a name that stands twice.
    application.$['tools:replace'] = [...new Set([...replaced, ...OWN])].join(',');
    return file;
  });
};
