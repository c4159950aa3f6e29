import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { Toast } from '@/ui/overlays/Toast';
import { runAddStoreExpense } from './cashManagerRequests';

jest.mock('@/ui/overlays/Toast', () => ({ Toast: jest.fn() }));

const body = (response: unknown) => ({ body: { data: { response } } });
const refused = { body: { errors: [{ message: 'jwt expired', code: 'UNAUTHENTICATED' }] } };
const expense = { amount: '60', type: 'PREVIOUS', date: '2027-01-05', category: 'OTHERS', details: null };

test('an expense is sent once, and a failure tells whether it may be in the list', async () => {
  sessionOperations.signIn('token');
  saveTokens({ accessToken: 'token', refreshToken: 'refresh' });
  /** Adds an expense. These services answer, and no other. */
  const add = async (answers: Record<string, object>) => {
    const requests = fakeBackEnd(({ name }) => answers[name]);
    await runAddStoreExpense(expense).catch(() => {});
    return [...requests.map(({ name }) => name), jest.mocked(Toast).mock.lastCall?.[0].message];
  };
  const notSent = 'Magdagdag ng gastos: Hindi pa ito naipadala. Subukan ulit.';
  expect(await add({})).toEqual(['whoAmI', notSent]);
  expect(await add({ whoAmI: body({ id: '1' }) })).toEqual([
    'whoAmI',
    'AddStoreExpense',
    expect.stringContaining('Baka na-save na'),
  ]);
  const renewed = body({ accessToken: 'new', refreshToken: 'next' });
  expect(await add({ AddStoreExpense: refused, refreshToken: renewed })).toEqual([
    'AddStoreExpense',
    'refreshToken',
    notSent,
  ]);
});
