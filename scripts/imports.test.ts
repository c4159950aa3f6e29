import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { againstTheOrder } from './againstTheOrder';

/**
 * The layers of a feature, from the lowest to the highest. A file may import only from its own layer and from lower
 * layers, even if it imports from another feature.
 */
const layers = ['rules', 'state', 'requests', 'components', 'screens'];
/** The features in their order. Except for the imports in `againstTheOrder`, each imports only from those before it. */
const features = [...readFileSync('src/app/features.ts', 'utf8').matchAll(/^ {2}(\w+),$/gm)]
  .map(([, name]) => name!)
  .filter((name) => existsSync(`src/${name}/feature.ts`));

const files = features.flatMap((feature) =>
  readdirSync(`src/${feature}`, { recursive: true, encoding: 'utf8' })
    .filter((path) => /(?<!\.test)\.tsx?$/.test(path))
    .map((path) => `${feature}/${path}`),
);

const featureOf = (path: string) => path.split('/')[0]!;

/** The paths that a file imports from features. The regular expression `form` captures the path of an import. */
const importsOf = (file: string, form: RegExp) =>
  [...readFileSync(`src/${file}`, 'utf8').matchAll(form)]
    .map(([, path]) => path!)
    .filter((path) => features.includes(featureOf(path)));

/** The position of a file's layer. It is -1 for files outside the layers, such as `links.ts`. */
const layerOf = (path: string) => layers.indexOf(path.split('/').find((folder) => layers.includes(folder)) ?? '');

test('no file imports from a layer above its own', () => {
  const wrong = files.flatMap((file) =>
    importsOf(file, /^(?:import|export) (?!type\b)[^;]*? from '@\/([^']+)'/gm)
      .filter((path) => layerOf(file) >= 0 && layerOf(path) > layerOf(file))
      .map((path) => `${file} imports ${path}`),
  );
  expect(wrong).toEqual([]);
});

test('features import only from earlier ones, except for the listed imports', () => {
  const found: Record<string, string[]> = {};
  for (const file of files) {
    for (const path of importsOf(file, /(?:from |import\()'@\/([^']+)'/g)) {
      const [from, to] = [featureOf(file), featureOf(path)];
      if (features.indexOf(to) <= features.indexOf(from)) continue;
      const pair = `${from} -> ${to}`;
      found[pair] = [...(found[pair] ?? []), `${file}: ${path}`];
    }
  }
  const wrong = Object.keys({ ...againstTheOrder, ...found }).flatMap((pair) => {
    const [named] = againstTheOrder[pair] ?? [0];
    const imports = found[pair] ?? [];
    if (imports.length === named) return [];
    const advice =
      imports.length > named ? 'Move what both need to an earlier feature, or say why not' : 'Lower the number';
    return [`${pair}: ${imports.length} imports, not ${named}. ${advice} in scripts/againstTheOrder.ts`, ...imports];
  });
  expect(wrong).toEqual([]);
});
