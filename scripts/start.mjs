// npm start: the app and its sandbox at one address.
import { build, greet, install, startSandbox } from './steps.mjs';

install();
await build();
greet(await startSandbox());
