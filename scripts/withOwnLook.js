// Makes the splash screen, dialogs and system bars of the Android app dark or light, like the app's own screens. The
// phone's setting doesn't count.
const { AndroidConfig, withAndroidStyles, withMainApplication } = require('expo/config-plugins');

const modes = { dark: 'YES', light: 'NO' };
const start = 'super.onCreate()\n';
const delegate = 'androidx.appcompat.app.AppCompatDelegate';

const withMode = (config) =>
  withMainApplication(config, (project) => {
    const mode = modes[project.userInterfaceStyle];
    const { contents } = project.modResults;
    if (!mode || contents.includes(delegate)) return project;
    if (!contents.includes(start)) throw new Error('MainApplication has no onCreate to choose the mode in');
    const choice = `    ${delegate}.setDefaultNightMode(${delegate}.MODE_NIGHT_${mode})\n`;
    project.modResults.contents = contents.replace(start, start + choice);
    return project;
  });

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
const styles = [
  // The colour of the buttons in dialogs. It can be read on the dark background.
  { parent: getAppThemeGroup(), name: 'colorAccent', value: '#FF8C5F' },
  // Since Android 15, lines break by the drawn shapes of their letters. React Native still measures texts by the usual
  // widths of the letters. An emoji can be wider than that. The last word may then get a line of its own, for which the
  // text has no room. This brings back the old line breaks.
  { parent: getAppThemeGroup(), name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' },
  {
    parent: { name: 'Theme.App.SplashScreen', parent: 'AppTheme' },
    name: 'android:windowBackground',
    value: '@color/activityBackground',
  },
];

const withStyles = (config) =>
  withAndroidStyles(config, (project) => {
    for (const style of styles) project.modResults = assignStylesValue(project.modResults, { add: true, ...style });
    return project;
  });

module.exports = (config) => withStyles(withMode(config));
