// Builds the browser app if its sources have changed.
import { build, install } from './steps.mjs';

install();
await build();
