import { act, renderHook, waitFor } from '@testing-library/react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getSession, sessionOperations } from '@/core/session';
import { getAccessToken } from '@/core/session/tokens';
import { connectSlices } from '@/core/state/connectSlices';
import { showAlert } from '@/platform/messages/alert';
import { showToast } from '@/platform/messages/toast';
import { localitiesSlice } from '@/profile/state/localitiesSlice';
import { type Asked, fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { useEnrollStoreBySurveyID } from './useEnrollStoreBySurveyID';
import { useGetLocalities } from './useGetLocalities';
import { useLocalityLists } from './useLocalityLists';
import { tellNotSaved, useUpdateSurveyByMobile } from './useUpdateSurveyByMobile';
import { useUpsertSurveyByMobile } from './useUpsertSurveyByMobile';

jest.mock('@/platform/messages/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const failure = (message: string) => ({ errors: [{ message }] });
const answers = (own: Record<string, object | undefined>) =>
  fakeBackEnd(({ name }: Asked) => (name in own ? own[name] && { body: own[name] } : { body: {} }));
const variablesOf = (request?: Asked) => JSON.parse(String(request?.body)).variables;
const after = (work: () => unknown) =>
  act(async () => {
    work();
    await whenNoRequestRuns();
  });

const free = { data: { response: { isExists: false } } };
const saved = { data: { response: { id: 's1', form_data: '{"city":"Marilao","store_name":"Luz"}' } } };
const record = { contact_no: '09185550100', store_name: 'Luz', first_name: '' };

const upsert = async (own: Record<string, object | undefined>) => {
  const requests = answers(own);
  const told = { inserted: jest.fn(), updated: jest.fn(), failed: jest.fn(), exists: jest.fn() };
  const { result } = renderHook(() =>
    useUpsertSurveyByMobile({
      onCompletedInsertSurvey: told.inserted,
      onCompletedUpdatingSurvey: told.updated,
      onErrorUpserting: told.failed,
      onErrorAccountAlreadyExists: told.exists,
    }),
  );
  const send = () => result.current.callUpsertSurveyByMobile({ mobileNumber: '09185550100', record });
  // A second press sends nothing.
  await after(() => [send(), send()]);
  expect(result.current.isSurveyUpserting).toBe(false);
  return { requests, names: requests.map(({ name }) => name), told };
};

beforeEach(() => {
  keyValueStore.clearAll();
  sessionOperations.signOut();
  jest.mocked(showToast).mockClear();
});

test('a number without a survey gets one, with every field of the form', async () => {
  const { requests, names, told } = await upsert({
    isStoreExist: free,
    getSurveyByMobile: failure("Record not found for 'Survey' model"),
    insertSurvey: saved,
  });
  expect(names).toEqual(['isStoreExist', 'getSurveyByMobile', 'insertSurvey']);
  expect(JSON.parse(variablesOf(requests[2]).formData)).toMatchObject({
    store_name: 'Luz',
    first_name: '',
    point_x: 0,
  });
  expect(told.inserted).toHaveBeenCalledWith({ id: 's1', form_data: { city: 'Marilao', store_name: 'Luz' } });
});

test('a survey that was saved without an answer goes on with the sent values', async () => {
  const { told } = await upsert({
    isStoreExist: free,
    getSurveyByMobile: failure("Record not found for 'Survey' model"),
    insertSurvey: { data: { response: null } },
  });
  expect(told.inserted).toHaveBeenCalledWith({ id: '', form_data: expect.objectContaining({ store_name: 'Luz' }) });
});

test('a sign-up that continues an earlier one keeps the values that the new form leaves empty', async () => {
  const kept = {
    data: { response: { id: 's1', form_data: '{"city":"Marilao","first_name":"Luz","store_name":"Old"}' } },
  };
  const { requests, told } = await upsert({
    isStoreExist: free,
    getSurveyByMobile: kept,
    updateSurveyByMobile: saved,
  });
  const { mobile, formData } = variablesOf(requests[2]);
  expect([mobile, JSON.parse(formData)]).toEqual([
    '09185550100',
    { city: 'Marilao', first_name: 'Luz', store_name: 'Luz', contact_no: '09185550100' },
  ]);
  expect(told.updated).toHaveBeenCalledTimes(1);
});

test('if the number has a store, the owner is told and nothing is saved', async () => {
  const { names, told } = await upsert({
    isStoreExist: { data: { response: { isExists: true, isActivated: true, firstApp: true } } },
  });
  expect([names, told.exists.mock.calls]).toEqual([['isStoreExist'], [[true]]]);
  expect(getSession()).toMatchObject({ isStoreExists: true, isActivated: true, firstApp: true });
});

test.each([
  ['the store check', { isStoreExist: undefined }, 1],
  ['the look-up', { isStoreExist: free, getSurveyByMobile: failure('Record not found') }, 2],
])('if %s fails, the owner is told and nothing is saved', async (_, own, count) => {
  const { names } = await upsert(own);
  expect([names.length, jest.mocked(showToast).mock.calls.length]).toEqual([count, 1]);
});

const profileOfNew = { fmcg_account_id: '7', fmcg_store_id: '8', fmcg_profile: '{}', store: {} };
const enrol = async (answer: object, profile: object | null = profileOfNew) => {
  keyValueStore.set(storageKeys.REFERRER_CODE, 'FRIEND');
  const requests = answers({ enrollStoreBySurveyID: answer, getBigProfile: { data: { response: profile } } });
  const { result } = renderHook(() => useEnrollStoreBySurveyID());
  await after(() => result.current.callEnrollStoreBySurveyID({ formData: record, surveyID: 's1' }));
  return { requests, isRegistering: result.current.isRegistering };
};

const store = { accessToken: 'access', refreshToken: 'refresh', fmcg_account_id: '7' };

test('an enrolled store is signed in and marked as new, and its invitation is removed', async () => {
  // Another store has used this phone before.
  keyValueStore.multiSet([
    [storageKeys.CONTACT_NO, '09170000001'],
    [storageKeys.MPIN_HELD, true],
  ]);
  const { requests, isRegistering } = await enrol({ data: { response: store } });
  expect(variablesOf(requests[0])).toMatchObject({ surveyID: 's1', referrerCode: 'FRIEND' });
  expect([isRegistering, getSession().isSignout, getAccessToken()]).toEqual([true, false, 'access']);
  expect([keyValueStore.get('IS_NEW_SELF_SIGNUP'), keyValueStore.get(storageKeys.REFERRER_CODE)]).toEqual(['TRUE', '']);
  expect([keyValueStore.get(storageKeys.CONTACT_NO), keyValueStore.getBoolean(storageKeys.MPIN_HELD)]).toEqual([
    record.contact_no,
    undefined,
  ]);
});

test('a new store stays new if its owner gives up the first sign-in', async () => {
  await enrol({ data: { response: store } }, null);
  act(() => jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.());
  expect([getSession().isSignout, getAccessToken(), keyValueStore.get('IS_NEW_SELF_SIGNUP')]).toEqual([
    true,
    '',
    'TRUE',
  ]);
});

test.each([
  ['no store', { data: { response: null } }],
  ['only one of two tokens', { data: { response: { accessToken: 'access' } } }],
  ['a refusal', failure('No')],
])('after an answer with %s, nobody is signed in, the invitation stays, and the owner is told', async (_, answer) => {
  const { isRegistering } = await enrol(answer);
  expect([isRegistering, getSession().isSignout, getAccessToken()]).toEqual([false, true, '']);
  expect(keyValueStore.get(storageKeys.REFERRER_CODE)).toBe('FRIEND');
  // The message about a refusal comes a little later.
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
});

test('an answer without places is reported, so that the owner can load them again', async () => {
  answers({ getLocalities: { data: { response: null } } });
  const onCompleted = jest.fn();
  const { result } = renderHook(() => useGetLocalities({ onCompleted }));
  await after(() => result.current.queryData());
  expect(onCompleted).toHaveBeenCalledWith([]);
});

test('without the database of the phone, the sign-up offers no places that were deleted', async () => {
  connectSlices(localitiesSlice);
  const places = [
    { id: '1', province: 'Bulacan', city: 'Marilao', locality: 'Lias', is_deleted: '0' },
    { id: '2', province: 'Cebu', city: 'Cebu City', locality: 'Luz', is_deleted: '1' },
  ];
  answers({ getLocalities: { data: { response: { data: JSON.stringify(places) } } } });
  const { result } = renderHook(() => useLocalityLists());
  await waitFor(() => expect(result.current.provinces).toEqual(['Bulacan']));
});

test.each([
  [failure('Too late'), 'Too late'],
  [failure(''), 'Hindi na-save. Subukan ulit.'],
  [undefined, 'Hindi na-save. Subukan ulit.'],
])('after the answer %j to a sign-up step, the owner reads "%s"', async (updateSurveyByMobile, words) => {
  answers({ updateSurveyByMobile });
  const { result } = renderHook(() => useUpdateSurveyByMobile({ onError: tellNotSaved }));
  await after(() => result.current.callUpdateSurveyByMobile({ mobile: '09185550100' }));
  expect(jest.mocked(showToast).mock.calls.map(([told]) => told)).toEqual([words]);
});
