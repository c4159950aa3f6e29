// npm start: builds the app if needed, and starts it with its sandbox at one address.
import { build, greet, install, startSandbox } from './steps.mjs';

install();
await build();
greet(await startSandbox());
