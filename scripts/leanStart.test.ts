const { withLeanStart } = require('./leanStart');
const leftOut = require('./leftOut');

const name = (script: string) => `_expo/static/js/web/${script}-${'0'.repeat(32)}.js`;
const script = (file: string, source: string, isAsync = true) => ({
  type: 'js',
  filename: name(file),
  source,
  metadata: { isAsync, requires: [] },
});
const define = (id: number, needs: number[] | object, code = '') =>
  `__d(function(g,r,i,a,m,e,d){${code}},${id},${JSON.stringify(needs)});`;

type Script = ReturnType<typeof script>;

/** Runs `withLeanStart` on these modules and screens, and returns the scripts that it makes. */
const build = async (shared: string[], screens: string[], index = define(1, [])): Promise<Script[]> => {
  const artifacts = [
    script('__common', shared.join('\n'), false),
    script('index', index, false),
    ...screens.map((source, index) => script(`Screen${index}`, source)),
  ];
  return (await withLeanStart(async () => ({ artifacts }))()).artifacts;
};

const modulesOf = ({ source }: Script) => [...source.matchAll(/\},(\d+),[[{]/g)].map(([, id]) => Number(id));

const isForStart = ({ metadata }: Script) => !metadata.isAsync;

/**
 * Returns lists of module ids. The first list has the modules that load at the start. Each other list has the modules
 * of one script that loads later.
 */
const shareOut = async (shared: string[], screens: string[]) => {
  const scripts = await build(shared, screens);
  const others = scripts.filter((one) => !isForStart(one));
  return [scripts.filter(isForStart).flatMap(modulesOf), ...others.map(modulesOf)];
};

test('code that half of the screens need loads at the start, other code with each screen that needs it', async () => {
  const screens = [[10, 11], ...Array(5).fill([10]), ...Array(6).fill([])];
  const sources = screens.map((needs, index) => define(100 + index, needs));
  const [start, first, second] = await shareOut([define(10, []), define(11, [12]), define(12, [])], sources);
  expect([start, first, second]).toEqual([[10, 1], [100, 11, 12], [101]]);
});

test('a call that looks like the end of a module does not end it', async () => {
  const code = 'f(a,5,{b:1});h(b,6,[c]);r(d[0],d.paths)';
  const screens = [define(100, { 0: 10, paths: { 200: '/_expo/other.js' } }, code), ...Array(7).fill(define(101, []))];
  const [start, first] = await shareOut([define(10, [], code)], screens);
  expect([start, first]).toEqual([[1], [100, 10]]);
});

test('code that the oldest browsers cannot read is refused', async () => {
  const split = define(11, [], 'e.split(/(?<= )/)');
  await expect(build([define(10, [])], [define(100, [10]), split])).rejects.toThrow('e.split(/(?<= )/)');
});

test('a shared module that is imported later gets a script of its own', async () => {
  const later = define(1, [10], 'r(d[1])(d[0],d.paths)');
  const screens = [[10], [10], ...Array(9).fill([])].map((needs, index) => define(100 + index, needs));
  const scripts = await build([define(10, [11]), define(11, [])], screens, later);
  const start = scripts.filter(isForStart);
  const [, path = ''] = /"paths":\{"10":"(.*?)"/.exec(start.map(({ source }) => source).join()) ?? [];
  const modules = path.split(' ').flatMap((one) => modulesOf(scripts.find(({ filename }) => `/${filename}` === one)!));
  expect(start.flatMap(modulesOf)).toEqual([1]);
  expect(modules).toEqual([10, 11]);
});

test('a screen and its shared code are requested at once and run in order, and a failed script is requested again', async () => {
  const [common] = await build([define(10, [])], [define(100, [])]);
  const asked: string[] = [];
  const document = { createElement: () => ({}), head: { append: ({ href }: { href: string }) => asked.push(href) } };
  new Function('__d', 'document', common!.source)(() => {}, document);
  const loaded: string[] = [];
  let hasBroken = false;
  const browser = globalThis as unknown as { __loadBundleAsync: (path: string) => Promise<void> };
  browser.__loadBundleAsync = async (path) => {
    await null;
    if (!hasBroken) {
      hasBroken = true;
      throw new Error('Broken off');
    }
    loaded.push(path);
  };
  const isLoaded = browser.__loadBundleAsync('/shared.js /Screen.js');
  expect(asked).toEqual(['/shared.js', '/Screen.js']);
  await isLoaded;
  expect(loaded).toEqual(['/shared.js', '/Screen.js']);
});

test('after a change, only the changed script and the scripts that name it get new names', async () => {
  const opener = define(100, { 0: 101, paths: { 101: `/${name('Screen1')}` } }, 'r(d[0],d.paths)');
  const namesAfter = async (code: string) => {
    const scripts = await build([define(10, [])], [opener, define(101, [], code), define(102, [])]);
    return scripts.filter((script) => !isForStart(script)).map(({ filename }) => filename);
  };
  const [before, after] = [await namesAfter('old'), await namesAfter('new')];
  const kept = after.filter((path) => before.includes(path)).map((path) => path.replace(/.*\/|-.*/g, ''));
  expect(kept).toEqual(['Screen2', 'sharedBySeveral']);
});

test('a build with screens but no common script fails, and a build with neither passes', async () => {
  const run = async (...artifacts: Script[]) => (await withLeanStart(async () => ({ artifacts }))()).artifacts.length;
  const index = script('index', define(1, []), false);
  expect(await run(index)).toBe(1);
  await expect(run(index, script('Screen', define(100, [])))).rejects.toThrow('docs/browser-build.md');
});

test('a left-out file can be imported, and each of its exports names the reason when it is used', () => {
  const { default: color, Header } = leftOut;
  expect(leftOut.__esModule).toBeTruthy();
  for (const use of [color, Header]) expect(use).toThrow('docs/browser-build.md');
});
