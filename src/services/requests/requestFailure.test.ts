import { sessionOperations } from '@/core/session';
import { fakeBackEnd } from './fakeBackEnd';
import { refusalOf } from './requestFailure';
import { runOperation } from './runOperation';

const refused = { errors: [{ message: 'No' }] };

test.each([
  [200, refused, 'No'],
  [400, refused, 'No'],
  [400, { message: 'No' }, 'No'],
  [408, refused, undefined],
  [429, refused, undefined],
  [429, { message: 'No' }, undefined],
  [500, refused, 'No'],
  [503, refused, undefined],
  [503, { message: 'No' }, undefined],
])('the status %i with %j gives the reason %s for a refusal', async (status, body, reason) => {
  sessionOperations.signIn('token');
  fakeBackEnd(() => ({ status, body }));
  const failure = await runOperation({ query: 'mutation change { response: change }', location: 'CHANGE' }).catch(
    (error) => error,
  );
  expect(refusalOf(failure)).toBe(reason);
});
