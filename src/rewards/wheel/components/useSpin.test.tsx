import { act, renderHook } from '@testing-library/react-native';
import { store } from '@/app/store';
import { connectStore, read } from '@/core/state/store';
import { dispatchMissions } from '@/rewards/requests/missions';
import { processMissions } from '@/rewards/rules/processMissions';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { useSpin } from './useSpin';

const options = [{ id: 'a' }, { id: 'b' }];
const prize = { id: 'b', name: '₱20 Tokara', type: 'TEXT' };

const spinOf = (answers: (object | undefined)[]) => {
  connectStore(store);
  const missions = processMissions([{ id: '7', status: 'IN_PROGRESS' }]);
  dispatchMissions({ missionsList: missions });
  fakeBackEnd(() => {
    const body = answers.shift();
    return body && { body: { data: { response: body } } };
  });
  return renderHook(() => useSpin(missions[0]!, options));
};
const status = () => read(missionsSlice.selectors.missions)[0]?.status;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a spin whose answer is lost can be tried again, and its prize is shown after the wheel has stopped', async () => {
  const { result } = spinOf([undefined, prize]);
  await act(() => result.current.start());
  expect(result.current).toMatchObject({ step: 'ERROR', isSpinning: false });
  await act(() => result.current.start());
  expect(result.current).toMatchObject({ step: 'ONE', prizeIndex: 1, isSpinning: true });
  act(() => jest.advanceTimersByTime(5000));
  expect(result.current.isFinished).toBe(true);
  expect(status()).toBe('IN_PROGRESS');
  act(() => jest.advanceTimersByTime(1500));
  expect(result.current.step).toBe('TWO');
  expect(status()).toBe('COMPLETED');
});

test('if the owner closes a wheel while it turns, the prize still counts', async () => {
  const { result, unmount } = spinOf([prize]);
  await act(() => result.current.start());
  unmount();
  expect(status()).toBe('COMPLETED');
});

test.each(['turns', 'still asks for its prize'])(
  'an owner who closes a wheel that %s sees the prize first',
  async (state) => {
    const { result } = spinOf([prize]);
    let isLeft = true;
    const close = () => {
      isLeft = !result.current.hurry();
    };
    if (state === 'turns') await act(() => result.current.start());
    else act(() => void result.current.start());
    act(close);
    expect(isLeft).toBe(false);
    await act(() => jest.advanceTimersByTimeAsync(0));
    expect([result.current.step, status()]).toEqual(['TWO', 'COMPLETED']);
    act(close);
    expect(isLeft).toBe(true);
  },
);

test('a refused spin says why', async () => {
  const { result } = spinOf([]);
  fakeBackEnd(() => ({ body: { errors: [{ message: 'Already spun' }] } }));
  await act(() => result.current.start());
  expect(result.current).toMatchObject({ step: 'ERROR', refusal: 'Already spun' });
});

test('the wheel does not turn for a prize that is not on it', async () => {
  const { result } = spinOf([{ id: 'c' }]);
  await act(() => result.current.start());
  expect(result.current).toMatchObject({ step: 'ONE', isSpinning: false });
});
