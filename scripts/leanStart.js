const { createHash } = require('node:crypto');

/**
 * If at least this share of the screens need a module, the module loads at the start. A fixed number of screens would
 * be a bad limit, because each new screen of the app could then add modules to the start.
 */
const share = 1 / 2;
/** A module that loads later goes into the script `several` if at least this share of the screens need it. */
const smallShare = 1 / 18;
/**
 * The script `several` has code for several screens. A screen that needs more than this share of the code loads the
 * whole script. A screen that needs less has a copy of the needed code in its own script.
 */
const much = 1 / 6;

const parseModule = (text) => {
  // The id and the dependencies are at the end of `text`. The code before them can contain similar text, so `(.*)`
  // takes as much as possible.
  const [, code, id, dependencies] = /^(.*),(\d+),(\[[\d,]*\]|\{.*\})\);\s*$/s.exec(text);
  const { paths = {}, ...all } = JSON.parse(dependencies);
  const imports = new Set([...code.matchAll(/\)\(d\[(\d+)\],d\.paths/g)].map(([, index]) => index));
  const module = { id: Number(id), code, dependencies, needs: [], needsLater: [] };
  for (const [index, needed] of Object.entries(all)) {
    if (!(needed in paths)) module[imports.has(index) ? 'needsLater' : 'needs'].push(needed);
  }
  return module;
};

/**
 * Splits a script into its modules. Each module is a call at the start of a line. The lines after the last module start
 * the app or name the source map.
 */
const parse = (source) => {
  const lines = source.split('\n');
  const end = lines.findLastIndex((line) => !/^(__r\(|\/\/# |$)/.test(line)) + 1;
  const modules = lines
    .slice(0, end)
    .join('\n')
    .split(/^(?=__d\()/m);
  return { modules: modules.map(parseModule), foot: ['', ...lines.slice(end)].join('\n') };
};

const write = (modules, foot) =>
  modules.map(({ id, code, dependencies }) => `${code},${id},${dependencies});`).join('\n') + foot;

/** Finds all shared modules that `modules` need, directly or through other shared modules. */
const neededFrom = (shared, modules) => {
  const byId = new Map(shared.map((module) => [module.id, module]));
  const found = new Set();
  const follow = ({ needs }) => {
    for (const module of needs.map((id) => byId.get(id))) {
      if (!module || found.has(module)) continue;
      found.add(module);
      follow(module);
    }
  };
  modules.forEach(follow);
  return found;
};

/**
 * Makes a script for a shared module that some code loads later by `import()`. Without a script of its own, the module
 * would have to load at the start.
 */
const ownScript = (common, module) => ({
  ...common,
  filename: common.filename.replace('__common', `shared${module.id}`),
  metadata: { ...common.metadata, isAsync: true },
});

/** Adds the URLs of the new scripts to a module, so that its `import()` finds them. */
const addPaths = (module, paths) => {
  const found = module.needsLater.filter((id) => id in paths).map((id) => [id, paths[id]]);
  if (found.length === 0) return;
  const dependencies = JSON.parse(module.dependencies);
  const all = { ...dependencies.paths, ...Object.fromEntries(found) };
  module.dependencies = JSON.stringify({ ...dependencies, paths: all });
};

/**
 * With this line, the browser compiles all functions of a script during the download. Otherwise, the owner would have
 * to wait for the compiler at the start, and again each time a new screen opens.
 */
const compileAtOnce = '//# allFunctionsCalledOnLoad\n';

const sizeOf = (modules) => modules.reduce((sum, { code }) => sum + code.length, 0);

/**
 * The code for the start is divided into this many scripts of the same size, because a browser can compile several
 * scripts at once.
 */
const startScripts = 4;

const divide = (modules) => {
  const parts = Array.from({ length: startScripts }, () => []);
  const partSize = sizeOf(modules) / startScripts;
  let size = 0;
  for (const module of modules) {
    parts[Math.floor(size / partSize)].push(module);
    size += module.code.length;
  }
  return parts;
};

/**
 * Runs in the browser before the app, and loads the scripts that the app asks for. It downloads them at the same time
 * and runs them in order. If a script fails, it is tried once more. When all have run, this function downloads the
 * script `several`, because most screens need it. That waits until the browser is idle, because compiling this script
 * would delay the first screen.
 */
const loadInTurn = (several) => {
  let load;
  const asked = new Set();
  const askFor = (path) => {
    if (asked.has(path)) return;
    asked.add(path);
    document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: path }));
  };
  const loadAll = (paths) => {
    const all = paths.split(' ');
    for (const path of all) askFor(path);
    const loadOne = (path) => load(path).catch(() => load(path));
    // Load the first script without `then`, because a `then` would run only after the app's long first task.
    const loaded = all.slice(1).reduce((last, path) => last.then(() => loadOne(path)), loadOne(all[0]));
    loaded.then(
      () => (globalThis.requestIdleCallback ?? setTimeout)(() => askFor(several)),
      () => {},
    );
    return loaded;
  };
  const set = (own) => {
    load = own;
  };
  Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => loadAll, set });
};

/**
 * Moves shared code into one of three places: the scripts that start the app, a script for several screens, or the
 * scripts of single screens.
 * Changes `common` and `scripts`, and returns the scripts that it has added.
 */
const shareOut = (common, scripts) => {
  const shared = parse(common.source);
  const users = scripts.map((script) => {
    const { modules, foot } = parse(script.source);
    return { script, modules, foot, needed: neededFrom(shared.modules, modules) };
  });
  const screens = users.filter(({ script }) => script.metadata.isAsync).length;
  const having = (module) => users.filter(({ needed }) => needed.has(module));
  const isForStart = (module) =>
    having(module).length >= share * screens || having(module).some(({ script }) => !script.metadata.isAsync);
  const atStart = new Set(shared.modules.filter(isForStart));
  const isForSeveral = (module) => !atStart.has(module) && having(module).length >= Math.max(2, smallShare * screens);
  const forSeveral = new Set(shared.modules.filter(isForSeveral));

  const all = [...shared.modules, ...users.flatMap(({ modules }) => modules)];
  const neededLater = new Set(all.flatMap(({ needsLater }) => needsLater));
  const added = shared.modules
    .filter((module) => neededLater.has(module.id) && !atStart.has(module))
    .map((module) => ({
      script: ownScript(common, module),
      modules: [],
      foot: '',
      needed: neededFrom(shared.modules, [{ needs: [module.id] }]),
      id: module.id,
    }));
  const paths = Object.fromEntries(added.map(({ id, script }) => [id, `/${script.filename}`]));
  for (const module of all) addPaths(module, paths);

  const several = { ...ownScript(common, { id: 'BySeveral' }), source: write([...forSeveral], '') };
  const waiting = new Set();
  for (const { script, modules, foot, needed } of [...users, ...added]) {
    const later = [...needed].filter((module) => !atStart.has(module));
    const own = later.filter((module) => !forSeveral.has(module));
    const isWaiting = script.metadata.isAsync && sizeOf(later) - sizeOf(own) > much * sizeOf([...forSeveral]);
    if (isWaiting) waiting.add(`/${script.filename}`);
    script.source = write([...modules, ...(isWaiting ? own : later)], foot);
  }
  const start = users.find(({ script }) => !script.metadata.isAsync);
  const [first, ...more] = divide([...atStart, ...start.modules]);
  const last = more.pop();
  common.source = `${write(first, shared.foot)}\n(${loadInTurn})('/${several.filename}');`;
  start.script.source = write(last, start.foot);
  const between = more.map((modules, index) => ({
    ...common,
    filename: common.filename.replace('__common', `start${index + 2}`),
    source: write(modules, ''),
  }));
  // The last script of the start needs the scripts in `between`, so the page has to load those first.
  start.script.metadata.requires.push(...between.map(({ filename }) => filename));

  const others = [...between, ...added.map(({ script }) => script), several];
  for (const script of [common, ...scripts, ...others]) {
    const source = script.source.replace(/"(\/[^" ]+\.js)"/g, (text, path) =>
      waiting.has(path) ? `"/${several.filename} ${path}"` : text,
    );
    script.source = compileAtOnce + source;
  }
  return others;
};

const scriptPath = /(\/static\/js\/web\/[\w.-]+-)[0-9a-f]{32}(?=\.js)/g;

const md5 = (text) => createHash('md5').update(text).digest('hex');

/**
 * Browsers keep a script forever under its name, so a changed script needs a new name. If it is named in other scripts,
 * these change, too. All other scripts keep their names, so after an update the browser needn't download them again.
 */
const renameChanged = (artifacts) => {
  const scripts = new Map();
  for (const { filename, source } of artifacts) {
    const [path] = filename.match(scriptPath) ?? [];
    if (path)
      scripts.set(path, { content: md5(source.replace(scriptPath, '$1')), named: source.match(scriptPath) ?? [] });
  }
  const newPaths = new Map();
  for (const path of scripts.keys()) {
    // A set also visits the paths that are added during the loop.
    const reached = new Set([path]);
    for (const each of reached) for (const named of scripts.get(each)?.named ?? []) reached.add(named);
    const contents = [...reached].map((each) => scripts.get(each)?.content);
    newPaths.set(path, path.slice(0, -32) + md5(contents.join()).slice(0, 8));
  }
  const rename = (text) => text.replace(scriptPath, (path) => newPaths.get(path) ?? path);
  for (const artifact of artifacts) {
    artifact.filename = rename(artifact.filename);
    artifact.metadata = JSON.parse(rename(JSON.stringify(artifact.metadata)));
    if (artifact.type === 'js') artifact.source = rename(artifact.source);
  }
};

/**
 * Code that Safari 15.4 can't read or run. The readme promises that the app runs there. One pattern that a browser can't
 * read spoils its whole script, so no screen that needs the script opens.
 */
const tooNew =
  /\(\?<[=!]|\bstatic\{|\.(to(Reversed|Sorted|Spliced)|withResolvers|canParse)\(|(Object|Map)\.groupBy\(|AbortSignal\.(any|timeout)\(/;

const refuseTooNew = ({ source }) => {
  const found = tooNew.exec(source);
  if (!found) return;
  const around = source.slice(Math.max(0, found.index - 200), found.index + 100);
  throw new Error(`Safari 15.4 doesn't know "${found[0]}". It stands here:\n${around}`);
};

/**
 * Changes the scripts that Expo makes for the browser. Expo's own scripts load all shared code at the start. The
 * changed scripts first load only the code that many screens need. The other code loads with the screens.
 */
const withLeanStart =
  (serialize) =>
  async (...input) => {
    const output = await serialize(...input);
    const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
    const common = scripts.find(({ filename }) => filename.includes('/__common-'));
    if (!common) {
      // If some scripts load later, the build must also have the script `__common`, because Expo puts the shared code
      // there.
      if (scripts.some(({ metadata }) => metadata.isAsync))
        throw new Error('The bundler wrote no __common script. See docs/browser-build.md.');
      return output;
    }
    scripts.forEach(refuseTooNew);
    const isOther = ({ filename }) => !/\/(__|worker-)/.test(filename);
    output.artifacts.push(...shareOut(common, scripts.filter(isOther)));
    renameChanged(output.artifacts);
    return output;
  };

module.exports = { withLeanStart };
