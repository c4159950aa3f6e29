import { databaseVersionKey } from '../src/contract/names/storageKeys';
import { damageDatabases, saveDatabase } from './support/savedDatabase';
import { startSignedIn } from './support/startSignedIn';
import { expect, test } from './support/test';

const versionMark = `storeline:${databaseVersionKey}`;

const isHome = async (sandbox: { requests: (operation: string) => Promise<unknown[]> }) =>
  expect.poll(async () => (await sandbox.requests('get_feature_flags')).length).toBeGreaterThan(0);

test('an owner who comes from the first version is still signed in', async ({ page, sandbox }) => {
  const { access_token, profile } = await sandbox.openSession('rosa.sarisari');
  const value = JSON.stringify(profile).replaceAll("'", "''");
  await saveDatabase(
    page,
    'ZtStoreline.db',
    `CREATE TABLE profile (id VARCHAR(255) PRIMARY KEY, value TEXT, access_token TEXT);
     INSERT INTO profile VALUES ('PROFILE_DETAILS', '${value}', '${access_token}');`,
  );
  await page.goto('/');
  await isHome(sandbox);
});

test('a damaged database is made again, and a second tab opens without one', async ({ page, sandbox, context }) => {
  await saveDatabase(page, 'StagingZtStoreline.db', 'CREATE TABLE cart (id TEXT); PRAGMA user_version = 56;');
  await damageDatabases(page);
  await startSignedIn(page, sandbox);
  await isHome(sandbox);
  await expect.poll(() => page.evaluate((key) => localStorage.getItem(key), versionMark)).toBe('n57');

  // The second tab must open without the database, because the first tab is using it.
  const second = await context.newPage();
  await second.addInitScript((key) => localStorage.removeItem(key), versionMark);
  await second.goto('/');
  await expect(second.getByTestId('get-started-screen')).toBeVisible();
});
