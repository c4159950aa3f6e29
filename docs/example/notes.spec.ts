import { openScreen } from '../../e2e/support/openScreen';
import { rememberSignIn } from '../../e2e/support/startSignedIn';
import { expect, test } from '../../e2e/support/test';

test('a note is saved once, even if the first answer was lost', async ({ page, sandbox }) => {
  await rememberSignIn(page, sandbox);
  await openScreen(page, 'SupplierNotes', { supplierId: '1' });
  await sandbox.trouble('saveSupplierNote', 'answerLost', { times: 1 });
  await page.getByTestId('note-input').fill('Owes 3 eggs');
  const save = page.getByTestId('save-note-btn');
  await save.tap();
  await expect(page.getByText('Pindutin ulit')).toBeVisible();
  await page.getByTestId('note-input').fill('Owes 4 eggs');
  await save.tap();
  await expect(page.getByText('Owes')).toHaveText(['Owes 4 eggs']);
});
