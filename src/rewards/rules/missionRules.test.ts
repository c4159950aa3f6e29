import { getCheckListCardProps, getCheckListMissions, getFooterText } from './checklistMissions';
import { type Mission, missingText } from './missions';
import { findWheel, getBlockMission, getSpinTheWheelMissions } from './missionTests';
import { processMissions } from './processMissions';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-01T04:00:00Z') }));
afterEach(() => jest.useRealTimers());

const mission = (id: string, fields: object = {}, about: object = {}): Mission => {
  const [processed] = processMissions([
    {
      id,
      status: 'IN_PROGRESS',
      rawStartDate: '2026-03-01T01:00:00Z',
      rawDueDate: '2026-03-05T15:59:59Z',
      ...fields,
      mission: { meta: '{"is_checklist_mission":true}', ...about },
    },
  ]);
  return processed as Mission;
};

test('a mission that began this morning is on the list, those of yesterday and tomorrow are not', () => {
  const missions = [
    mission('late', { priority: 2 }),
    mission('over', { rawDueDate: '2026-03-01T03:00:00Z' }),
    mission('coming', { rawStartDate: '2026-03-01T05:00:00Z' }),
    mission('first', { priority: 1 }),
    mission('other', {}, { meta: 'no JSON' }),
  ];
  expect(getCheckListMissions({ missions }).map(({ id }) => id)).toEqual(['first', 'late']);
  expect(getCheckListMissions({ missions, limit: 1 })).toHaveLength(1);
});

test('the checklist names the first day on which a mission ends, until all are completed', () => {
  const done = mission('1', { status: 'COMPLETED', rawDueDate: '2026-03-03T01:00:00Z' });
  expect(getFooterText({ checkListMissions: [mission('2'), done] })).toContain('Mar 3.');
  expect(getFooterText({ checkListMissions: [done] })).not.toContain('Mar');
  const endless = mission('3', { rawDueDate: null });
  expect(getFooterText({ checkListMissions: [endless, mission('2'), done] })).toContain('Mar 3.');
  expect(getFooterText({ checkListMissions: [endless] })).toBe('');
});

test.each([
  [{ rebate_type: 'ABSOLUTE', rebate_amount: 20 }, 500, 'IN_PROGRESS', /\w 20$/],
  [{ rebate_type: 'PERCENTAGE', rebate_percent: 10 }, 499, 'IN_PROGRESS', /cashback$/],
  [{ rebate_type: 'PERCENTAGE', rebate_percent: 10 }, 499, 'COMPLETED', /\w 49.9$/],
  [{ rebate_type: 'ABSOLUTE', rebate_amount: 20 }, 0, 'COMPLETED', /\w 0$/],
])('a reward of %j for %s points, %s', (meta, targetPoints, status, badgeText) => {
  const reward = { rewardType: 'REBATE', rewardMeta: JSON.stringify(meta) };
  const badge = getCheckListCardProps({ mission: mission('1', { status, targetPoints }, { reward }) });
  expect(badge).toEqual({ badgeText: expect.stringMatching(badgeText), rightIcon: 'BRIVO', image: '' });
});

test('only missions that can be worked on now are offered', () => {
  const missions = [
    mission('spun', { status: 'COMPLETED' }, { metric: 'SPIN_THE_WHEEL' }),
    mission('wheel', {}, { metric: 'PRIZE_WHEEL', meta: '{"spin_popup_trigger":"PLACE_ORDER"}' }),
    mission('claimed', { priority: 1 }, { metric: 'TELCO_COUNT', isFullyClaimed: true }),
    mission('load', { priority: 2 }, { metric: 'TELCO_COUNT' }),
  ];
  expect(getSpinTheWheelMissions(missions).map(({ id }) => id)).toEqual(['wheel']);
  expect(['PLACE_ORDER', 'OPEN_APP'].map((trigger) => findWheel(missions, trigger)?.id)).toEqual(['wheel', undefined]);
  expect(getBlockMission({ missions, missionType: 'e_services' }).id).toBe('load');
});

test.each([
  ['TELCO_COUNT', 3, '2'],
  ['OA_ORDER_GMV', 1.5, '₱3.50'],
  ['OA_ORDER_GMV', 9, '₱0.00'],
])('a mission with the metric %s and %d points still needs %s', (metric, earnedPoints, missing) => {
  expect(missingText({ ...mission('1'), metric, earnedPoints, targetPoints: 5 })).toBe(missing);
});
