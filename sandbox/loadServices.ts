import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Service } from './service';

const folder = join(__dirname, 'services');

export const loadServices = (): Service[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .map((file) => require(join(folder, file)).default);
