// npm start: the app and its sandbox at one address.
import { build, greet, install, startSandbox } from './steps.mjs';

install();
build();
greet(await startSandbox());
