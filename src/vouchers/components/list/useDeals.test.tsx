import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { RuleType, VoucherSource } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { ordersSlice } from '@/orders/state/ordersSlice';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { isVoucher } from '@/vouchers/rules/lists/entries';
import { useSupplierDeals } from './useDeals';

const deal = (promotion_id: string, merchant_id: string, fields: Partial<VoucherRecord>): VoucherRecord => ({
  id: `${promotion_id} ${merchant_id}`,
  promotion_id,
  merchant_id,
  voucher_code: 'CODE',
  status: 'ACTIVE',
  is_deleted: '0',
  display_start_time: '2020-01-01 00:00:00',
  display_end_time: '2099-01-01 00:00:00',
  ...fields,
});
const cartRule = (promotion: string, merchant: string) =>
  deal(promotion, merchant, {
    rule_type: RuleType.CRITERIA_REWARD_PROMO,
    rule_id: `${promotion} ${merchant}`,
    applicable_ids: 'A',
  });
const onGoods = (promotion: string, merchant: string, motherProductId: string) =>
  deal(promotion, merchant, { rule_type: RuleType.PRODUCT, motherProductId });

const product = (merchant_id: string, mother_product_id: string) =>
  ({ id: `${merchant_id} ${mother_product_id}`, merchant_id, mother_product_id }) as ProductRecord;

/** The deals in the list of supplier 4. Its goods are delivered by the app's maker. */
const dealsOf4 = (vouchers: Parameters<typeof updateVouchersState>[0]) => {
  const store = connectSlices(vouchersSlice, myCartSlice, productsSlice, missionsSlice, ordersSlice);
  DataContext.update({ merchants: [{ id: '4', fulfillmentType: envConfig.ZT_DEFAULT_MERCHANT_CODE }] });
  store.dispatch(updateVouchersState({ ...vouchers, isDoneFetching: true }));
  const { result } = renderHook(() => useSupplierDeals('4', { source: VoucherSource.NEAREST }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return result.current.deals.filter(isVoucher);
};

test('a supplier has the cart deals with a rule for its goods, each with all its rules', () => {
  const crpVouchers = [cartRule('both', '7'), cartRule('both', '4'), cartRule('other', '7')];
  expect(dealsOf4({ crpVouchers }).map((one) => [one.promotion_id, one.crpRules?.length])).toEqual([['both', 2]]);
});

test('a supplier has the deals on products that it sells, whoever else sells them', () => {
  const skuVouchers = [onGoods('sold by both', '1', 'soap'), onGoods('sold by 1 alone', '', 'rice')];
  const vouchers = [product('1', 'soap'), product('1', 'rice'), product('4', 'soap')];
  const found = dealsOf4({ skuVouchers, skuAndTocVouchers: skuVouchers, vouchers });
  expect(found.map(({ promotion_id }) => promotion_id)).toEqual(['sold by both']);
});

test.each([
  ['no products', [], ['own', 'of all']],
  ['only products of others', [product('1', 'soap')], ['own']],
])('a supplier has the deals that name it, even if %s have loaded', (_, vouchers, expected) => {
  const skuVouchers = [onGoods('own', '4', 'soap'), onGoods('of all', '', 'rice'), onGoods('of 1', '1', 'rice')];
  const found = dealsOf4({ skuVouchers, skuAndTocVouchers: skuVouchers, vouchers });
  expect(found.map(({ promotion_id }) => promotion_id)).toEqual(expected);
});
