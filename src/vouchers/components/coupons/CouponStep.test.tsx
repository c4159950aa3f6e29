import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { CouponEffect } from '@/contract/records/coupon';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { showToast } from '@/platform/messages/toast';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { offerTexts } from '@/vouchers/offerTexts';
import { CouponStep } from './CouponStep';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const coupons = [
  { code: 'OLD', state: 'inactive', campaign: 'Ended' },
  { code: 'BILLS10', state: 'active', campaign: '₱10 off' },
];

/** Chooses the coupon for a bill of ₱500 with a fee of ₱15. */
const choose = async (couponsEffects: CouponEffect[] | 'failure' | 'refusal' | 'nothing') => {
  const store = connectSlices(paymentDetailsSlice);
  const requests = fakeBackEnd(({ name }) => {
    if (name === 'listCoupons') return { body: { data: { listAdapterCoupons: { coupons } } } };
    if (couponsEffects === 'failure') return { status: 500 };
    if (couponsEffects === 'refusal') return { body: { errors: [{ message: 'Only for new stores' }] } };
    if (couponsEffects === 'nothing') return { body: { data: { apply_adapter_coupon: null } } };
    return { body: { data: { apply_adapter_coupon: { sessionId: 's1', couponsEffects } } } };
  });
  dispatch(startPurchase({ eService: 'billers', amountInfo: { principalAmount: 500, totalAmount: 515 } }));
  render(
    <Provider store={store}>
      <CouponStep />
    </Provider>,
  );
  await act(whenNoRequestRuns);
  expect(screen.queryByText('Ended')).toBeNull();
  fireEvent.press(screen.getByTestId('coupon-bills10'));
  await act(whenNoRequestRuns);
  expect(requests.at(-1)?.body).toContain('"price":500');
  return read(paymentDetailsSlice.selectors.selectedMerchantData);
};

test('a coupon lowers the amount to pay, and the payment contains the coupon', async () => {
  const { amountInfo, promoInfo } = await choose([{ discount: 10, reward_type: 'DISCOUNT' }]);
  expect(amountInfo?.totalAmount).toBe(505);
  expect(promoInfo).toMatchObject({ couponCodes: ['BILLS10'], sessionId: 's1', discount: 10 });
});

test.each([
  ['gives nothing', [{ discount: 0 }], []],
  ['is refused', 'refusal' as const, ['Only for new stores']],
  ['fails', 'failure' as const, [offerTexts.PROMO_NOT_APPLIED]],
  ['gets no answer', 'nothing' as const, [offerTexts.PROMO_NOT_APPLIED]],
])('a coupon that %s leaves the payment as it was, and says why', async (_, effects, told) => {
  jest.mocked(showToast).mockClear();
  const { amountInfo, promoInfo } = await choose(effects);
  expect(amountInfo?.totalAmount).toBe(515);
  expect(promoInfo).toEqual({});
  expect(jest.mocked(showToast).mock.calls.map(([message]) => message)).toEqual(told);
});
