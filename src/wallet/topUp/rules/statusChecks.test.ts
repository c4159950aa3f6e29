import { nextMoment, waitingLimit } from './statusChecks';

const moments = (pressedBack: boolean) => {
  const limit = waitingLimit(pressedBack);
  const times = [];
  for (let moment = nextMoment(0, limit); ; moment = nextMoment(moment.at, limit)) {
    times.push(moment.at);
    if (moment.isFinal) return times;
  }
};

test('a payment is asked for at growing intervals, and settled when they are over', () => {
  expect(moments(false)).toEqual([3, 8, 15, 16]);
  expect(moments(true)).toEqual([3, 8, 15, 24, 35, 48, 63, 64]);
});

test('a phone that slept goes on by the clock', () => {
  expect(nextMoment(30, 63)).toEqual({ at: 35, isFinal: false });
  expect(nextMoment(500, 63)).toEqual({ at: 64, isFinal: true });
});
