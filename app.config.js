// Adds to `app.json` what differs from build to build.
const { existsSync } = require('node:fs');

const googleServicesFile = './google-services.json';

module.exports = ({ config }) => ({
  ...config,
  android: {
    ...config.android,
    versionCode: Number(process.env.EXPO_PUBLIC_BUILD_CODE ?? 1),
    ...(existsSync(googleServicesFile) && { googleServicesFile }),
  },
});
