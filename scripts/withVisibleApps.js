// From Android 11 on, an app sees only the apps and address schemes that its manifest names. Without them it can't open
// another app, or ask whether the phone can open an address.
const { withAndroidManifest } = require('expo/config-plugins');

const named = (name) => ({ $: { 'android:name': name } });

module.exports = (config, { schemes, packages }) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const intent = schemes.map((scheme) => ({
      action: [named('android.intent.action.VIEW')],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { package: packages.map(named), intent }];
    return project;
  });
