import { createDatabase } from './createDatabase';
import type { memoryDatabases } from './memoryDatabases';

jest.mock('@/platform/storage/database', () => require('./memoryDatabases').memoryDatabases());
const phone: ReturnType<typeof memoryDatabases> = jest.requireMock('@/platform/storage/database');

const wordsDatabase = (name: string) => createDatabase(name, (run) => run('CREATE TABLE words (word TEXT UNIQUE)'));
type Words = ReturnType<typeof wordsDatabase>;

const add = (database: Words, ...words: string[]) =>
  database.transaction(async (run) => {
    for (const word of words) await run('INSERT INTO words VALUES (?)', [word]);
  });
const listed = async (database: Words) => {
  const { rows } = await database.transaction((run) => run('SELECT word FROM words'));
  return rows.map(({ word }) => word);
};

test('transactions run one after the other as they were started, each as a whole or not at all', async () => {
  const database = wordsDatabase('order.db');
  const work = [add(database, 'first', "it's"), add(database, 'second', 'first'), add(database, 'third')];
  expect(await listed(database)).toEqual(['first', "it's", 'third']);
  expect((await Promise.allSettled(work)).map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
});

test.each([
  ['is no database', () => new Uint8Array(8192).fill(7)],
  ['is damaged inside', (file: Uint8Array) => file.fill(7, 4096)],
])('a file that %s is replaced by a new one, which works at once', async (_, damage) => {
  const before = wordsDatabase('damaged.db');
  await add(before, 'lost');
  phone.files.set('damaged.db', damage(phone.files.get('damaged.db')!));

  const database = wordsDatabase('damaged.db');
  await add(database, 'new');
  expect(await listed(database)).toEqual(['new']);
});

test('if the driver never answers, the first call fails after a while, and the next ones at once', async () => {
  jest.useFakeTimers();
  const hangs = jest.spyOn(phone, 'openDatabaseFile').mockReturnValue(new Promise(() => {}));
  const database = wordsDatabase('silent.db');
  const outcome = expect(listed(database)).rejects.toThrow('does not answer');
  await jest.advanceTimersByTimeAsync(10_000);
  await outcome;
  await expect(listed(database)).rejects.toThrow('does not answer');
  hangs.mockRestore();
  jest.useRealTimers();
});
