const { withAndroidManifest } = require('expo/config-plugins');

const opens = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

/** Lets the app see the apps that open these schemes, which Android hides otherwise. */
module.exports = (config, schemes) =>
  withAndroidManifest(config, (mod) => {
    const [queries] = mod.modResults.manifest.queries;
    const others = queries.intent.filter(({ data }) => !schemes.includes(data?.[0].$['android:scheme']));
    queries.intent = [...others, ...schemes.map(opens)];
    return mod;
  });
