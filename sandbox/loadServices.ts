import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Service } from './service';

const folder = join(__dirname, 'services');

export const loadServices = async (): Promise<Service[]> => {
  const files = readdirSync(folder).filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const modules = await Promise.all(files.map((file) => import(join(folder, file))));
  return modules.map((module) => module.default.default ?? module.default);
};
