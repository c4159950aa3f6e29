// npm run android: builds the app, puts it on the connected phone or emulator, and starts the sandbox for it.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { expo, greet, install, startSandbox, stop } from './steps.mjs';

install();
const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
if (!sdk || !existsSync(sdk)) {
  stop('The Android SDK is missing. Install Android Studio and set ANDROID_HOME to the folder of its SDK.');
}
const port = process.env.PORT ?? '4100';
const adb = (...args) => spawnSync(`${sdk}/platform-tools/adb`, args, { encoding: 'utf8' });
if (!/\tdevice\b/.test(adb('devices').stdout ?? '')) {
  stop('There is no phone. Connect one with USB debugging switched on, or start an emulator.');
}
// The phone reaches the sandbox under its own localhost, whatever network it is in.
adb('reverse', `tcp:${port}`, `tcp:${port}`);
const env = { ...process.env, EXPO_PUBLIC_SERVICES_URL: `http://localhost:${port}` };
const built =
  (existsSync('android') || expo(['prebuild', '--platform', 'android', '--no-install'])) &&
  expo(['run:android', '--variant', process.env.VARIANT ?? 'release'], { env });
if (!built) stop('The app could not be built. The reason stands above.');
greet(await startSandbox());
