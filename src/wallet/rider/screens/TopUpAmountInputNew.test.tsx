import { act, render } from '@testing-library/react-native';
import { CHARGING_TYPES, FEE_TYPES } from '@/contract/topUps';
import type { ScreenProps } from '@/core/feature';
import { type Terms, typedSum } from '@/services/payments/useTerms';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import TopUpAmountInputNew from './TopUpAmountInputNew';

const mockForm: {
  onChange?: (amount: string) => void;
  onSubmit?: (terms: Terms) => unknown;
  summary?: { props: { fee: number } };
} = {};
jest.mock('@/wallet/topUp/components/AmountForm', () => ({
  AmountForm: (props: object) => {
    Object.assign(mockForm, props);
    return null;
  },
}));
jest.mock('@/ui/templates/SimpleTemplate', () => ({
  SimpleTemplate: ({ children }: { children: unknown }) => children,
}));

const date = '2999-01-05';
const usual = {
  rechargeType: { processing_fee: 20, fee_type: FEE_TYPES.FIXED },
  chargingType: CHARGING_TYPES.WITHFEE_NO_MIN,
};

test.each([
  ['the usual fee on a day that has none of its own', { has_scheduled_delivery: false }, 20],
  ['its own fee if a message is about it', { fromInbox: true, recentTopUpRequest: { id: 'R-1' } }, 35],
])('a request for a rider has %s', async (_, params, fee) => {
  fakeBackEnd(({ name }) => ({
    body: {
      data: name === 'get_shipper_topup_details' ? { fee_value: 35 } : { visit_dates: [{ date, fee_value: 0 }] },
    },
  }));
  const goBack = jest.fn();
  const props = { route: { params: { ...usual, date, ...params } }, navigation: { goBack, isFocused: () => true } };
  render(<TopUpAmountInputNew {...(props as unknown as ScreenProps<'TopUpAmountInputNew'>)} />);
  await act(whenNoRequestRuns);
  act(() => mockForm.onChange?.('500'));
  expect([mockForm.summary?.props.fee, goBack.mock.calls]).toEqual([fee, []]);
});

test.each([
  ['IN_PROGRESS', 'REQUESTED'],
  ['CANCELLED', 'CANCELLED'],
  ['COMPLETED_SUCCESS', 'FAILED_UPDATE'],
  ['FAILED_UPDATE', 'FAILED_UPDATE'],
])('a changed request that is now %s is told as %s', async (status, told) => {
  fakeBackEnd(({ name }) => ({ body: { data: name === 'update_topup' ? { status } : { visit_dates: [{ date }] } } }));
  const replace = jest.fn();
  const params = { ...usual, date, has_scheduled_delivery: false, recentTopUpRequest: { id: 'R-1' } };
  const props = { route: { params }, navigation: { replace, isFocused: () => true } };
  render(<TopUpAmountInputNew {...(props as unknown as ScreenProps<'TopUpAmountInputNew'>)} />);
  await act(whenNoRequestRuns);
  await act(async () => {
    mockForm.onChange?.('500');
  });
  await act(async () => {
    await mockForm.onSubmit?.(typedSum);
    await whenNoRequestRuns();
  });
  expect(replace.mock.calls[0][1].response.status).toBe(told);
});
