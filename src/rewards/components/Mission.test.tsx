import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { VoucherListItem } from '@/rewards/club/components/VoucherListItem';
import { MissionProgressLine } from '@/rewards/missions/components/MissionProgressLine';
import { processMissions } from '@/rewards/rules/processMissions';
import { Mission } from './Mission';

const [mission] = processMissions([{ id: '1', status: 'COMPLETED', earnedPoints: 5, targetPoints: 5 }]);

test.each<[string, ReactElement]>([
  ['the last day of a mission', <Mission key="1" mission={{ ...mission!, status: 'IN_PROGRESS' }} index={0} />],
  ['the last day of a coupon', <VoucherListItem key="2" voucher={{ id: '1' }} />],
  ['the reward of a mission', <MissionProgressLine key="3" mission={mission!} />],
])('if the service leaves out %s, the words before it are missing, too', (_, card) => {
  render(card);
  expect(screen.queryByText(/hanggang|makukuha/i)).toBeNull();
});
