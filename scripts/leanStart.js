const { createHash } = require('node:crypto');

/** What this share of all screens needs loads at the start. A number would let the start grow with every feature. */
const share = 1 / 2;
/** What this share needs comes once, in a script of its own, before the first screen that uses much of that. */
const smallShare = 1 / 18;
const much = 1 / 6;

const parseModule = (text) => {
  // Calls in the module's own code can look the same: its id and needs are the last of all.
  const [, code, id, dependencies] = /^(.*),(\d+),(\[[\d,]*\]|\{.*\})\);\s*$/s.exec(text);
  const { paths = {}, ...all } = JSON.parse(dependencies);
  const imports = new Set([...code.matchAll(/\)\(d\[(\d+)\],d\.paths/g)].map(([, index]) => index));
  const module = { id: Number(id), code, dependencies, needs: [], needsLater: [] };
  for (const [index, needed] of Object.entries(all)) {
    if (!(needed in paths)) module[imports.has(index) ? 'needsLater' : 'needs'].push(needed);
  }
  return module;
};

/** Each module is a call at the start of a line. The lines after the last one start the app, or tell debuggers of maps. */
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

/** The shared modules that others need, directly or by way of each other. */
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

/** Expo gives no script to a module that is shared and asked for by `import()`, too: it would load at the start. */
const ownScript = (common, module) => ({
  ...common,
  filename: common.filename.replace('__common', `shared${module.id}`),
  metadata: { ...common.metadata, isAsync: true },
});

/** Lets `import()` find the scripts that these modules have got. */
const addPaths = (module, paths) => {
  const found = module.needsLater.filter((id) => id in paths).map((id) => [id, paths[id]]);
  if (found.length === 0) return;
  const dependencies = JSON.parse(module.dependencies);
  const all = { ...dependencies.paths, ...Object.fromEntries(found) };
  module.dependencies = JSON.stringify({ ...dependencies, paths: all });
};

/**
 * Most of what the start loads runs before the first screen: with this line on top, a browser compiles it all while it
 * still loads, not call by call.
 */
const compileAtOnce = '//# allFunctionsCalledOnLoad\n';

const sizeOf = (modules) => modules.reduce((sum, { code }) => sum + code.length, 0);

/** Browsers compile scripts side by side: the start comes in so many, of one size. */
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
 * Runs in the browser before the app: a path may name two scripts, of which the second needs the first. All are asked
 * for at once, as urgently as answers, and one that has broken off is asked for again. Most screens need what several
 * share: that comes right after the first screen, while the line waits for the answers to it.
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
    // At once: a promise before it would wait until the start's long first task is over.
    const loaded = all.slice(1).reduce((last, path) => last.then(() => loadOne(path)), loadOne(all[0]));
    loaded.then(
      () => askFor(several),
      () => {},
    );
    return loaded;
  };
  const set = (own) => {
    load = own;
  };
  Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => loadAll, set });
};

/** Changes the scripts, and gives those that come to them. */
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
  common.source = `${compileAtOnce}${write(first, shared.foot)}\n(${loadInTurn})('/${several.filename}');`;
  start.script.source = compileAtOnce + write(last, start.foot);
  const between = more.map((modules, index) => ({
    ...common,
    filename: common.filename.replace('__common', `start${index + 2}`),
    source: compileAtOnce + write(modules, ''),
  }));
  // The page loads them before it.
  start.script.metadata.requires.push(...between.map(({ filename }) => filename));

  const others = [...between, ...added.map(({ script }) => script), several];
  for (const script of [common, ...scripts, ...others]) {
    script.source = script.source.replace(/"(\/[^" ]+\.js)"/g, (text, path) =>
      waiting.has(path) ? `"/${several.filename} ${path}"` : text,
    );
  }
  return others;
};

/**
 * Browsers keep a script for good under its name, so the name has to tell of all that has gone into it. The start holds
 * the names of all scripts, and marks don't compress: of its own, each keeps enough to differ from its namesakes.
 */
const renameAll = (artifacts) => {
  const hash = createHash('md5');
  for (const { source } of artifacts) hash.update(source);
  const mark = hash.digest('hex').slice(0, 8);
  const rename = (text) => text.replace(/(\/static\/js\/web\/[\w.-]+-[0-9a-f]{6})[0-9a-f]{26}(?=\.js)/g, `$1${mark}`);
  for (const artifact of artifacts) {
    artifact.filename = rename(artifact.filename);
    artifact.metadata = JSON.parse(rename(JSON.stringify(artifact.metadata)));
    if (artifact.type === 'js') artifact.source = rename(artifact.source);
  }
};

/**
 * Expo puts whatever two screens share into one script that loads at the start. Here only what many of them share stays
 * there, and the rest comes with the screens that need it, or before them: a module that comes twice counts once.
 */
const withLeanStart =
  (serialize) =>
  async (...input) => {
    const output = await serialize(...input);
    const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
    const common = scripts.find(({ filename }) => filename.includes('/__common-'));
    if (!common) {
      // Such a build would still work, and load everything at the start.
      if (scripts.some(({ metadata }) => metadata.isAsync))
        throw new Error('The bundler wrote no __common script. See docs/browser-build.md.');
      return output;
    }
    const isOther = ({ filename }) => !/\/(__|worker-)/.test(filename);
    output.artifacts.push(...shareOut(common, scripts.filter(isOther)));
    renameAll(output.artifacts);
    return output;
  };

module.exports = { withLeanStart };
