import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/**
 * Declares the links and files that the app opens in other apps. Android finds no app for an undeclared one. List this
 * first, so that it also sees what the other plugins declare.
 */
const withQueries: ConfigPlugin<{ schemes: string[]; types: string[] }> = (config, { schemes, types }) =>
  withAndroidManifest(config, (mod) => {
    const [queries = {}] = mod.modResults.manifest.queries;
    const declared = (queries.intent ?? []).filter(({ data }) => data?.[0]?.$['android:scheme'] === 'https');
    const intents = [
      ...schemes.map((scheme) => ({ 'android:scheme': scheme })),
      ...types.map((type) => ({ 'android:mimeType': type })),
    ].map((data) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: data }],
    }));
    mod.modResults.manifest.queries = [{ ...queries, intent: [...declared, ...intents] }];
    return mod;
  });

export default withQueries;
