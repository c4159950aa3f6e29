// From Android 11 on, an app can ask whether the phone opens an address only for the schemes that its manifest names.
const { withAndroidManifest } = require('expo/config-plugins');

module.exports = (config, { schemes }) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return project;
  });
