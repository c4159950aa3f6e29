// Since Android 11, an app can only open other apps that its manifest names. The same is true for kinds of URLs, such
// as "viber:". This adds the names to the manifest.
const { withAndroidManifest } = require('expo/config-plugins');

const named = (name) => ({ $: { 'android:name': name } });

module.exports = (config, { schemes, packages }) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const intent = schemes.map((scheme) => ({
      action: [named('android.intent.action.VIEW')],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    // A web page can only open the camera if the app sees the phone's camera app.
    intent.push({ action: [named('android.media.action.IMAGE_CAPTURE')] });
    manifest.queries = [...(manifest.queries ?? []), { package: packages.map(named), intent }];
    return project;
  });
