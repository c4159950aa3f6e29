// npm run android: builds the app, puts it on the connected phone or emulator, and lets it talk to the sandbox.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { greet, install, startSandbox, stop } from './steps.mjs';

install();
const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
if (!sdk || !existsSync(sdk)) {
  stop('The Android SDK is missing. Install Android Studio and set ANDROID_HOME to the folder of its SDK.');
}
const { JAVA_HOME } = process.env;
if (spawnSync(JAVA_HOME ? `${JAVA_HOME}/bin/java` : 'java', ['-version']).status !== 0) {
  stop('Java is missing. Install JDK 17 and set JAVA_HOME to its folder.');
}
const adb = (...args) => spawnSync(`${sdk}/platform-tools/adb`, args, { encoding: 'utf8' });
if (!/\tdevice\b/.test(adb('devices').stdout ?? '')) {
  stop('There is no phone. Connect one with USB debugging switched on, or start an emulator.');
}
const sandbox = await startSandbox();
const { port } = new URL(sandbox.url);
// `adb reverse` lets the phone reach the sandbox at `localhost`, even if the phone is in another network.
adb('reverse', `tcp:${port}`, `tcp:${port}`);
greet(sandbox);
const app = spawn(process.execPath, ['node_modules/expo/bin/cli', 'run:android'], {
  stdio: 'inherit',
  env: { ...process.env, EXPO_PUBLIC_SERVICES_URL: sandbox.url },
});
app.on('exit', (code) => process.exit(code ?? 0));
