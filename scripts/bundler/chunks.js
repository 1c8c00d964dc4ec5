// How the browser build is cut into files.
//
// Expo puts whatever any two screens share into one file that everybody loads at the start: with hundreds of screens
// that is nearly everything. Here the start loads what the start needs, and a screen's file comes together with those
// that it shares with other screens. This can go when Expo cuts like this by itself.
const filenames = require('@expo/metro-config/build/serializer/computeChunkFilenames');
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');

// What is smaller is repeated in every file that needs it: the first one that comes counts.
const WORTH_A_FILE = 20_000;

const { precomputeChunkFilenames } = filenames;
const { getAsyncChunkTargets, getComputedPathsForAsyncDependencies } = Chunk.prototype;

const isLater = ({ data }) => Boolean(data.data.asyncType);
const sizeOf = module => module.output.reduce((size, { data }) => size + (data.code?.length ?? 0), 0);

function cut(chunks, chunksByPath) {
  const entry = [...chunks].find(chunk => chunk.isEntry && !chunk.isAsync);
  const common = [...chunks].find(chunk => chunk.name === '/__common.js');
  if (!entry || !common) return;
  const { graph, options } = entry;
  const dependenciesOf = module =>
    [...module.dependencies.values()].flatMap(dependency => {
      const target = graph.dependencies.get(dependency.absolutePath);
      return target && !entry.deps.has(target) ? { target, dependency } : [];
    });

  const roots = new Set();
  for (const module of graph.dependencies.values()) {
    for (const { target, dependency } of dependenciesOf(module)) {
      if (isLater(dependency) && dependency.data.data.asyncType !== 'worker') roots.add(target);
    }
  }

  // Which roots need a module at once.
  const neededBy = new Map();
  for (const root of roots) {
    const needed = new Set([root]);
    for (const module of needed) {
      neededBy.set(module, [...(neededBy.get(module) ?? []), root]);
      for (const { target, dependency } of dependenciesOf(module)) {
        if (!isLater(dependency)) needed.add(target);
      }
    }
  }

  const add = (name, modules) => {
    const chunk = new Chunk(name, modules, graph, options, true);
    chunk.shared = new Set();
    chunks.add(chunk);
    return chunk;
  };
  for (const chunk of chunks) {
    if (chunk === common || (chunk.isAsync && !chunk.sealed)) chunks.delete(chunk);
    else chunk.requiredChunks.delete(common);
  }
  const files = new Map([...roots].map(root => [root, add(root.path, [root])]));
  for (const [{ path }, file] of files) chunksByPath.set(path, file);

  const groups = new Map();
  for (const [module, users] of neededBy) {
    const key = users.map(({ path }) => path).join();
    groups.set(key, { users, modules: [...(groups.get(key)?.modules ?? []), module] });
  }
  for (const { users, modules } of groups.values()) {
    const size = modules.reduce((sum, module) => sum + sizeOf(module), 0);
    if (users.length > 1 && size > WORTH_A_FILE) {
      const file = add('/shared.js', modules);
      for (const root of users) files.get(root).shared.add(file);
    } else {
      for (const root of users) for (const module of modules) files.get(root).deps.add(module);
    }
  }
}

filenames.precomputeChunkFilenames = input => {
  cut(input.chunks, input.chunksByPath);
  return precomputeChunkFilenames(input);
};

Chunk.prototype.getAsyncChunkTargets = function (...args) {
  const targets = getAsyncChunkTargets.apply(this, args);
  for (const { shared = [] } of targets) for (const file of shared) targets.add(file);
  return targets;
};

/** The address of each module that is loaded later; a list of them where its file does not come alone. */
Chunk.prototype.getComputedPathsForAsyncDependencies = function (chunksByPath, names) {
  const paths = getComputedPathsForAsyncDependencies.call(this, chunksByPath, names);
  for (const [module, path] of Object.entries(paths ?? {})) {
    const file = chunksByPath.get(module);
    if (!file.shared?.size) continue;
    const folder = path.slice(0, -names.get(file).length);
    paths[module] = [path, ...[...file.shared].map(each => folder + names.get(each))];
  }
  return paths;
};
