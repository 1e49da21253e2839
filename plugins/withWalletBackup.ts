import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

/** The wallet's files, and the stores of its cards and of its completed migrations. */
const paths = [
  'wallet',
  ...['wallet.digital-wallet', 'migrations'].flatMap((store) => [`mmkv/${store}`, `mmkv/${store}.crc`]),
];
const wallet = (condition = '') =>
  paths.map((path) => `  <include domain="file" path="${path}"${condition}/>`).join('\n');

/** Resources by path. A backup in the cloud has the wallet only if it is encrypted with the phone's lock. */
const rules = {
  'xml/data_extraction_rules.xml': `<data-extraction-rules>
<cloud-backup disableIfNoEncryptionCapabilities="true">
${wallet()}
</cloud-backup>
<device-transfer>
${wallet()}
</device-transfer>
</data-extraction-rules>
`,
  // Android 9 to 11. Two flags in one rule would both have to hold.
  'xml-v28/backup_rules.xml': `<full-backup-content>
${wallet(' requireFlags="clientSideEncryption"')}
${wallet(' requireFlags="deviceToDeviceTransfer"')}
</full-backup-content>
`,
  // Android 7 and 8 know no flags, so they back up nothing: this file doesn't exist. Without any rule they take all.
  'xml/backup_rules.xml': `<full-backup-content>
  <include domain="file" path="none"/>
</full-backup-content>
`,
};

/**
 * Moves the wallet, and nothing else, to a new Android phone. The key of the app's encrypted data stays on the old one,
 * and without rules Android would copy those data all the same.
 */
const withWalletBackup: ConfigPlugin = (config) =>
  withDangerousMod(
    withAndroidManifest(config, (mod) => {
      const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
      application['android:dataExtractionRules'] = '@xml/data_extraction_rules';
      application['android:fullBackupContent'] = '@xml/backup_rules';
      return mod;
    }),
    [
      'android',
      (mod) => {
        for (const [name, content] of Object.entries(rules)) {
          const path = join(mod.modRequest.platformProjectRoot, 'app/src/main/res', name);
          mkdirSync(dirname(path), { recursive: true });
          writeFileSync(path, content);
        }
        return mod;
      },
    ],
  );

export default withWalletBackup;
