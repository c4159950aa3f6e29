import { readdirSync, readFileSync } from 'node:fs';

const list = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => `${folder}/${path}`);
const files = ['src', 'sandbox', 'e2e', 'scripts'].flatMap(list);
const code = files.filter((path) => /\.(ts|tsx|mjs)$/.test(path) && !path.endsWith('docs.test.ts'));
const words = new Set(code.flatMap((path) => readFileSync(path, 'utf8').match(/\w+/g) ?? []));

const paths = files.flatMap((path) => [path, path.replace(/(\.web)?\.\w+$/, '')]);

const isThere = (name: string) =>
  words.has(name) || paths.some((path) => `/${path}`.endsWith(`/${name.replace('@/', 'src/')}`));

/** What a page names in running text and in the last column of its tables, without what is more than a name or a path. */
const namesIn = (page: string) =>
  readFileSync(page, 'utf8')
    .replace(/^```.*?^```/gms, '')
    .split('\n')
    .flatMap((line) => (line.startsWith('|') ? line.split('|').at(-2) : line)?.match(/`[^`]+`/g) ?? [])
    .map((name) => name.slice(1, -1))
    .filter((name) => /^(@\/)?\w+(\/[\w.]+)*$/.test(name));

test.each(['README.md', ...list('docs').filter((path) => path.endsWith('.md'))])(
  '%s names only what is there',
  (page) => {
    const names = namesIn(page);
    expect(names.length).toBeGreaterThan(10);
    expect(names.filter((name) => !isThere(name))).toEqual([]);
  },
);
