import { existsSync, readdirSync, readFileSync } from 'node:fs';

/** From the lowest to the highest: imports go up this list only, inside a feature and between two. */
const layers = ['rules', 'state', 'requests', 'components', 'screens'];
const features = readdirSync('src').filter((name) => name !== 'core' && existsSync(`src/${name}/feature.ts`));

const files = features.flatMap((feature) =>
  readdirSync(`src/${feature}`, { recursive: true, encoding: 'utf8' })
    .filter((path) => /(?<!\.test)\.tsx?$/.test(path))
    .map((path) => `${feature}/${path}`),
);

/** Where a file stands in the list. What lies beside the layers, as `links.ts`, is in none. */
const layerOf = (path: string) => layers.indexOf(path.split('/').find((folder) => layers.includes(folder)) ?? '');

test('no file imports from a layer above its own', () => {
  const wrong = files.flatMap((file) => {
    const imports = readFileSync(`src/${file}`, 'utf8').matchAll(
      /^(?:import|export) (?!type\b)[^;]*? from '@\/([^']+)'/gm,
    );
    return [...imports]
      .filter(
        ([, path]) => features.includes(path!.split('/')[0]!) && layerOf(file) >= 0 && layerOf(path!) > layerOf(file),
      )
      .map(([, path]) => `${file} imports ${path}`);
  });
  expect(wrong).toEqual([]);
});
