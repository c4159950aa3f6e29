import { act, renderHook } from '@testing-library/react-native';
import { coverByLink, goOnAt } from './coveredScreens';
import { useDraft } from './drafts';
import { sessionOperations } from './session';
import { setDraftSaved } from './waitingDrafts';

const { learn, setMPINVerified, setTokenExpired, signIn, signOut } = sessionOperations;
const enter = () => {
  signIn('token');
  setMPINVerified(true);
};
const openForm = (form = 'debt 1') => renderHook(() => useDraft(form, () => ''));
type Form = ReturnType<typeof openForm>;
const type =
  (text: string) =>
  ({ result }: Form) =>
    act(() => result.current[1](text));
const close = ({ unmount }: Form) => unmount();
const expire = (form: Form) => {
  setTokenExpired(true);
  close(form);
};
const followLink = () => coverByLink(['screen']);
const save = ({ result }: Form) => result.current[2]();
const pass = (minutes: number) => () => void jest.setSystemTime(Date.now() + minutes * 60_000);
const found = (form?: string) => {
  const opened = openForm(form);
  close(opened);
  return opened.result.current[0];
};

beforeEach(() => jest.useFakeTimers());

test.each<[string, ((form: Form) => void)[], string]>([
  ['their sign-in has expired', [expire], 'half'],
  ['the MPIN is asked for', [() => learn({ mpin: 'held' }), close], 'half'],
  ['they leave the form', [close], ''],
  ['they open it again from where a link has led them', [followLink, close], 'half'],
  ['they give up what they had gone on with after a link', [followLink, () => goOnAt('screen'), close], ''],
  ['it is saved after a link has led them away', [followLink, save, close], ''],
  ['they sign out after a link has led them away', [followLink, signOut, close], ''],
  ['they sign out', [signOut, close], ''],
  ['another account signs in where it has expired', [expire, signOut], ''],
  ['another account signs in at once', [signOut, () => signIn('other'), close], ''],
  ['it is saved before the sign-in expires', [save, expire], ''],
  ['it is saved after the sign-in has expired', [expire, save], ''],
  ['another form is saved before the sign-in expires', [() => setDraftSaved('debt 2'), expire], 'half'],
  ['they type on after it is saved', [save, type('whole'), expire], 'whole'],
  ['they sign in after twenty minutes', [expire, pass(20)], 'half'],
  ['they sign in after an hour', [expire, pass(60)], ''],
  ['they come back after an hour', [pass(60), expire], ''],
  ['they type on after an hour', [pass(60), type('whole'), expire], 'whole'],
])('when %s, owners find the right text in the form', (_, steps, expected) => {
  signOut();
  enter();
  const form = openForm();
  type('half')(form);
  for (const step of steps) step(form);
  enter();
  expect([found('debt 2'), found()]).toEqual(['', expected]);
  // The draft is gone now, because `found` has opened the form and closed it again.
  expect(found()).toBe('');
});

test('text that is typed before a sign-in shows in no account', () => {
  signOut();
  const form = openForm();
  type('half')(form);
  signIn('token');
  close(form);
  setMPINVerified(true);
  expect(found()).toBe('');
});

test('a draft ends after its time, even if the owner types in another form meanwhile', () => {
  enter();
  const form = openForm();
  type('half')(form);
  expire(form);
  enter();
  const other = openForm('debt 2');
  pass(20)();
  type('half')(other);
  expire(other);
  pass(20)();
  enter();
  expect([found(), found('debt 2')]).toEqual(['', 'half']);
});

test('when owners leave a form, the drafts of its parts go, too', () => {
  enter();
  const forms = ['sending', 'sending receiver', 'sending 2'].map(openForm);
  forms.forEach(type('half'));
  setTokenExpired(true);
  forms.forEach(close);
  enter();
  expect(found('sending')).toBe('half');
  expect(found('sending receiver')).toBe('');
});
