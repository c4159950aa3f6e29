/** The folder in which the browser's database driver keeps its files. */
const folder = 'expo-sqlite';

/**
 * True if an earlier visit has left a database. This only looks for the folder, because opening a database would load
 * the large driver.
 */
export const hasDatabases = () =>
  navigator.storage
    ?.getDirectory?.()
    .then((root) => root.getDirectoryHandle(folder))
    .then(
      () => true,
      () => false,
    ) ?? Promise.resolve(false);
