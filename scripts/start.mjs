// npm start: builds the app if needed, and starts it with its sandbox at one URL.
import { build, greet, install, startSandbox } from './steps.mjs';

install();
await build();
greet(await startSandbox());
