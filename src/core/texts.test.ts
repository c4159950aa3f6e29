import { createTexts } from './texts';

test('a text follows the language of the build', () => {
  const texts = createTexts({ LEFT: [(n: number) => `${n} na lang`, (n: number) => `${n} left`], OK: ['Sige', 'OK'] });
  expect([texts.LEFT(2), texts.OK]).toEqual(['2 na lang', 'Sige']);
});
