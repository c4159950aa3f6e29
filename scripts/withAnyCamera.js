// The Play Store takes the camera permission for a need: it hides the app from phones whose camera can't focus by
// itself, and from phones without a camera. The app also works on these.
const { withAndroidManifest } = require('expo/config-plugins');

const names = ['android.hardware.camera', 'android.hardware.camera.autofocus'];
const optional = (name) => ({ $: { 'android:name': name, 'android:required': 'false' } });

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    project.modResults.manifest['uses-feature'] = names.map(optional);
    return project;
  });
