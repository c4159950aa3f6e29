// If Android has ended the app in the background, it starts the app again with the old link or message, and gives it the
// new one afterwards. Without this, the app would open the old one again, and never see the new one. A change of the font
// size starts the app's window again, also with the old link.
const { withMainActivity } = require('expo/config-plugins');

const start = 'class MainActivity : ReactActivity() {\n';
const keepLink = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

const create = '  override fun onCreate(savedInstanceState: Bundle?) {\n';
const forgetOld = `    if (savedInstanceState != null || intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      setIntent(android.content.Intent())
    }
`;

module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    if (contents.includes(keepLink)) return project;
    if (!contents.includes(start + create)) throw new Error('MainActivity has no start to put the link in');
    project.modResults.contents = contents.replace(start + create, start + keepLink + create + forgetOld);
    return project;
  });
