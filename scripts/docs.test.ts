import { existsSync, readdirSync, readFileSync } from 'node:fs';

const list = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => `${folder}/${path}`);

const pages = ['README.md', ...list('docs').filter((path) => path.endsWith('.md'))];

const code = ['src', 'sandbox', 'e2e', 'scripts', 'docs/example']
  .flatMap(list)
  .filter((path) => /\.(ts|tsx|mjs)$/.test(path) && !path.endsWith('docs.test.ts'))
  .map((path) => {
    const text = readFileSync(path, 'utf8');
    const name = path.replace(/(\.web)?\.\w+$/, '');
    const offered = [name, ...(text.match(/^export [^=(]+/gm) ?? [])].join(' ');
    return {
      path: `/${path}`,
      place: `/${name}/`,
      words: new Set(text.match(/\w+/g)),
      offered: offered.match(/\w+/g)!,
    };
  });

const toPlace = (path: string) => `/${path.replace('@/', 'src/')}`;

/** True if the code has this word, file or folder. */
const isThere = (name: string) => {
  const place = toPlace(name);
  return code.some(({ path, words, ...one }) =>
    name.includes('/') ? path.endsWith(place) || one.place.includes(`${place}/`) : words.has(name),
  );
};

const isOffered = (name: string, by: string) =>
  code.some(({ place, offered }) => place.includes(`${toPlace(by)}/`) && offered.includes(name));

/**
 * Reads a page of the docs without its code blocks. Of each table it keeps only the last column, because the other
 * columns can have names that aren't in the code.
 */
const read = (page: string) =>
  readFileSync(page, 'utf8')
    .replace(/^```.*?^```/gms, '')
    .replace(/^\|.*\|(.*)\|$/gm, '$1');

test.each(pages)('%s names only things that exist, and the right place for each', (page) => {
  const text = read(page);
  const names = [...text.matchAll(/`((?:@\/)?\w+(?:\/[\w.]+)*)`/g)].map(([, name]) => name!);
  expect(names.filter((name) => !isThere(name))).toEqual([]);

  // Finds sentences of this form: "`this` and `that` of `some/folder`".
  const placed = [...text.matchAll(/((?:`\w+`(?:, | and )?)+) of `([\w@/]+\/\w+)`/g)].flatMap(([, all, place]) =>
    [...all!.matchAll(/`(\w+)`/g)].map(([, name]) => [name!, place!] as const),
  );
  expect(placed.filter(([name, place]) => !isOffered(name, place))).toEqual([]);
});

const unindented = (text: string) => text.replace(/^ +/gm, '');

test.each(pages)('the examples in %s are copies of code that is type-checked', (page) => {
  const examples = [...readFileSync(page, 'utf8').matchAll(/^```tsx? ?(.*)\n([\s\S]*?)^```$/gm)];
  const isReal = (path: string, text: string) => {
    const place = [path, `docs/example/${path}`].find((one) => path && existsSync(one));
    return place && unindented(readFileSync(place, 'utf8')).includes(unindented(text).trim());
  };
  expect(examples.filter(([, path, text]) => !isReal(path!, text!)).map(([example]) => example)).toEqual([]);
});
