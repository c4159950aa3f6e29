/** The folder in which the browser's database driver keeps its files. */
const folder = 'expo-sqlite';

/**
 * Whether an earlier visit has left a database. This only looks for the folder, so the large driver doesn't have to
 * load.
 */
export const hasDatabases = () =>
  navigator.storage
    ?.getDirectory()
    .then((root) => root.getDirectoryHandle(folder))
    .then(
      () => true,
      () => false,
    ) ?? Promise.resolve(false);
