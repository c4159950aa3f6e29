import type { Mission } from '@/rewards/rules/missions';
import { changeMissions, missionsSlice } from './missionsSlice';

const mission = (id: string, status: string, priority: number) => ({ id, status, priority }) as Mission;

test('if several missions were completed since the last time, the most important one counts', () => {
  const before = missionsSlice.reducer(
    undefined,
    changeMissions({
      missions: [mission('a', 'ONGOING', 2), mission('b', 'ONGOING', 1), mission('c', 'COMPLETED', 0)],
    }),
  );
  const missions = ['a', 'b', 'c', 'new'].map((id, index) => mission(id, 'COMPLETED', 3 - index));
  const after = missionsSlice.reducer(before, changeMissions({ missions, compareMissions: true }));
  expect(after.recentlyCompletedMission).toEqual(mission('b', 'COMPLETED', 2));
  expect(missionsSlice.reducer(after, changeMissions({ missions: [] })).recentlyCompletedMission.id).toBe('b');
});
