import { getEservNudgeData, getEservNudgesHeader, getNextActionNudgeLocation } from './nudges';

const mission = { name: 'Sell 10 loads', buttonLabel: 'Go' };
const recentlyCompletedMission = { name: 'Done', rewardType: 'VOUCHER' };

/** Only one next step is shown. The warning about few coins is most important, then a reward, then the next goal. */
test.each([
  ['50 coins', { tokara: 50, mission, recentlyCompletedMission }, [true, false]],
  ['51 coins and a reward', { tokara: 51, mission, recentlyCompletedMission }, [false, true]],
  ['a goal', { tokara: 51, mission }, [false, true]],
  ['nothing else', { tokara: 51, mission: {} }, [false, false]],
])('the next step after a payment with %s', (_, payment, [isLow, isMission]) => {
  const nudge = getEservNudgeData({ header: 'H', status: 'SUCCESSFUL', ...payment });
  expect(nudge).toMatchObject({ header: 'H', showInsufficientWallet: isLow, showProgressBar: isMission });
});

test('the earnings of a payment are shown, except after the owner had to confirm it', () => {
  const earned = { rebate: 5, discount: '10', status: 'SUCCESSFUL' };
  expect(getEservNudgesHeader(earned)).toMatch(/\+₱5.00 .*\+₱10.00 .*!$/);
  expect(getEservNudgesHeader({ ...earned, isFromRiskAuth: true })).toBe('');
  expect(getEservNudgesHeader({ rebate: 0, status: 'SUCCESSFUL' })).toBe('');
});

test('each result has its own place for the maker’s next step', () => {
  expect(getNextActionNudgeLocation('telco', 'PROCESSING', true)).toBe('TelcoGamingTxnProcessed');
  expect(getNextActionNudgeLocation('finance', 'SUCCESSFUL')).toBeUndefined();
});
