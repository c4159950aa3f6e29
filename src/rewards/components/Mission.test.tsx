import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { VoucherListItem } from '@/rewards/club/components/VoucherListItem';
import { processMissions } from '@/rewards/rules/processMissions';
import { Mission } from './Mission';

const [mission] = processMissions([{ id: '1', status: 'IN_PROGRESS' }]);

test.each<[string, ReactElement]>([
  ['mission', <Mission key="1" mission={mission!} index={0} />],
  ['coupon', <VoucherListItem key="2" voucher={{ id: '1' }} />],
])('a %s without a last day doesn’t say "until"', (_, card) => {
  render(card);
  expect(screen.queryByText(/hanggang/i)).toBeNull();
});
