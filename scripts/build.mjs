// The browser app, built where its sources have changed.
import { build, install } from './steps.mjs';

install();
await build();
