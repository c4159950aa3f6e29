import { cardCheckPath } from '@/contract/paths/cardChecks';
import { createApp } from '../../app';
import { usualCode } from '../../world/account/codes';

test('a bank decides on a card payment once, and asks again after a wrong code', async () => {
  const app = createApp();
  const visit = async (payment: string, query = '') => {
    const reply = await app.request(`http://localhost/world/bank${cardCheckPath}${payment}${query}`);
    return reply.headers.get('location') ?? reply.headers.get('content-type')?.split(';')[0];
  };
  expect(await visit('1', '?code=000000')).toBe('text/html');
  expect(await visit('1', `?code=${usualCode}`)).toBe('?status=VERIFIED');
  expect(await visit('1', '?cancel=1')).toBe('application/json');
  expect(await visit('2', '?code=&cancel=1')).toBe('?status=FAILED');
});
