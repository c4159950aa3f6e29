import { nextCheckTime, waitingLimit } from './statusChecks';

const moments = (pressedBack: boolean) => {
  const limit = waitingLimit(pressedBack);
  const times = [];
  for (let moment = nextCheckTime(0, limit); ; moment = nextCheckTime(moment.at, limit)) {
    times.push(moment.at);
    if (moment.isFinal) return times;
  }
};

test('the app asks for the status at growing intervals, and settles the payment after the last one', () => {
  expect(moments(false)).toEqual([3, 8, 15, 16]);
  expect(moments(true)).toEqual([3, 8, 15, 24, 35, 48, 63, 64]);
});

test('after a phone has slept, the next question follows the clock', () => {
  expect(nextCheckTime(30, 63)).toEqual({ at: 35, isFinal: false });
  expect(nextCheckTime(500, 63)).toEqual({ at: 64, isFinal: true });
});
