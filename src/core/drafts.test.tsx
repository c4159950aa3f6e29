import { act, renderHook } from '@testing-library/react-native';
import { useDraft } from './drafts';
import { sessionOperations } from './session';

const { learn, setMPINVerified, setTokenExpired, signIn, signOut } = sessionOperations;
const enter = () => {
  signIn('token');
  setMPINVerified(true);
};
const openForm = (form = 'debt 1') => renderHook(() => useDraft(form, () => ''));
type Form = ReturnType<typeof openForm>;
const close = ({ unmount }: Form) => unmount();
const expire = (form: Form) => {
  setTokenExpired(true);
  close(form);
};
const save = ({ result }: Form) => result.current[2]();
const found = (form?: string) => {
  const opened = openForm(form);
  close(opened);
  return opened.result.current[0];
};

test.each<[string, ((form: Form) => void)[], string]>([
  ['their sign-in has expired', [expire], 'half'],
  ['the MPIN is asked for', [() => learn({ mpin: 'held' }), close], 'half'],
  ['they leave the form', [close], ''],
  ['they sign out', [signOut, close], ''],
  ['another account signs in where it has expired', [expire, signOut], ''],
  ['it is saved before the sign-in expires', [save, expire], ''],
  ['it is saved after the sign-in has expired', [expire, save], ''],
])('when %s, owners find in the form what they should', (_, steps, expected) => {
  signOut();
  enter();
  const form = openForm();
  act(() => form.result.current[1]('half'));
  for (const step of steps) step(form);
  enter();
  expect([found('debt 2'), found()]).toEqual(['', expected]);
  // It was left by going back.
  expect(found()).toBe('');
});
