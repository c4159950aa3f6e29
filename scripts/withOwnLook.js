// The start of the app, and the phone's own windows and bars in it, are light or dark like the app's screens. The
// phone's setting for other apps doesn't change them.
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
  // In this color, the buttons of a dialog can be read on its dark background.
  { parent: getAppThemeGroup(), name: 'colorAccent', value: '#FF8C5F' },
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
