import { readdirSync, readFileSync } from 'node:fs';

const list = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => `${folder}/${path}`);

const code = ['src', 'sandbox', 'e2e', 'scripts']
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

/** Whether the code has that word, or that file or folder. */
const isThere = (name: string) => {
  const place = toPlace(name);
  return code.some(({ path, words, ...one }) =>
    name.includes('/') ? path.endsWith(place) || one.place.includes(`${place}/`) : words.has(name),
  );
};

const isOffered = (name: string, by: string) =>
  code.some(({ place, offered }) => place.includes(`${toPlace(by)}/`) && offered.includes(name));

/** Running text and the last column of tables. The first may name what is called otherwise here. */
const read = (page: string) =>
  readFileSync(page, 'utf8')
    .replace(/^```.*?^```/gms, '')
    .replace(/^\|.*\|(.*)\|$/gm, '$1');

test.each(['README.md', ...list('docs').filter((path) => path.endsWith('.md'))])(
  '%s names only what is there, and where it is',
  (page) => {
    const text = read(page);
    const names = [...text.matchAll(/`((?:@\/)?\w+(?:\/[\w.]+)*)`/g)].map(([, name]) => name!);
    expect(names.filter((name) => !isThere(name))).toEqual([]);

    // "`this` and `that` of `some/folder`"
    const placed = [...text.matchAll(/((?:`\w+`(?:, | and )?)+) of `([\w@/]+\/\w+)`/g)].flatMap(([, all, place]) =>
      [...all!.matchAll(/`(\w+)`/g)].map(([, name]) => [name!, place!] as const),
    );
    expect(placed.filter(([name, place]) => !isOffered(name, place))).toEqual([]);
  },
);
