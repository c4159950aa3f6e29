// From Android 11 on, an app can open others by their names, and ask whether the phone opens an address, only for the
// packages and schemes that its manifest names.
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
