import { readdir } from 'node:fs/promises';
import type { Page } from '@playwright/test';

const scripts = '_expo/static/js/web';

/** Runs SQL on a database in the browser. So a test can start with the database of an earlier version of the app. */
export const saveDatabase = async (page: Page, name: string, sql: string) => {
  const folder = `${process.env.STORELINE_WEB ?? 'dist/web'}/${scripts}`;
  const driver = (await readdir(folder)).find((file) => file.startsWith('worker-'));
  // At this URL the page can use the app's databases, but the app itself doesn't run.
  await page.goto('/metadata.json');
  await page.evaluate(
    async ([url, path, source]) => {
      const worker = new Worker(url!);
      const ask = (type: string, data: object) =>
        new Promise<void>((resolve, reject) => {
          worker.onmessage = ({ data: { error } }) => (error ? reject(error) : resolve());
          worker.postMessage({ type, id: 1, data: { nativeDatabaseId: 1, ...data }, isSync: false });
        });
      await ask('open', { databasePath: path, options: {} });
      await ask('exec', { source });
      await ask('close', {});
      worker.terminate();
    },
    [`/${scripts}/${driver}`, `./${name}`, sql],
  );
};

/** Overwrites the content of the browser's databases, but keeps the files. */
export const damageDatabases = (page: Page) =>
  page.evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    const folder = await root.getDirectoryHandle('expo-sqlite');
    const headerSize = 4096;
    for await (const handle of (folder as unknown as { values: () => AsyncIterable<FileSystemFileHandle> }).values()) {
      const { size } = await handle.getFile();
      if (size <= headerSize) continue;
      const writable = await handle.createWritable({ keepExistingData: true });
      await writable.write({ type: 'write', position: headerSize, data: new Uint8Array(size - headerSize).fill(7) });
      await writable.close();
    }
  });
