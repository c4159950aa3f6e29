import { act, renderHook } from '@testing-library/react-native';
import { type Asked, fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { useEnrolment } from './useEnrolment';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

test.each([
  ['the next try sends none if the store exists', true, 1],
  ["the next try sends another one if the store doesn't exist", false, 2],
])('after an enrolment without an answer, %s', async (_, isStoreExists, enrolments) => {
  const requests = fakeBackEnd(({ name }: Asked) =>
    name === 'enrollStoreBySurveyID' ? undefined : { body: { data: { response: { id: 's1' }, isStoreExists } } },
  );
  const [onFailed, onStoreExists] = [jest.fn(), jest.fn()];
  const mobileNumber = '09185550100';
  const { result } = renderHook(() => useEnrolment({ record: {}, mobileNumber, onFailed, onStoreExists }));
  const enrol = () =>
    act(async () => {
      result.current.enrol();
      await whenNoRequestRuns();
    });

  await enrol();
  expect([onFailed.mock.calls.length, result.current.isEnrolling, result.current.isCodeAccepted()]).toEqual([
    1,
    false,
    true,
  ]);
  await enrol();
  expect(requests.filter(({ name }) => name === 'enrollStoreBySurveyID')).toHaveLength(enrolments);
  expect(onStoreExists).toHaveBeenCalledTimes(isStoreExists ? 1 : 0);
});
