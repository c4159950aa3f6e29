import { paymentDetailsSlice, setSelectedMerchantData, startPurchase, updateAmountInfo } from './paymentDetailsSlice';

const { reducer } = paymentDetailsSlice;
const chosen = { merchantId: '1', priorityFee: 30, amountInfo: { totalAmount: 500, modeValue: 200 } };

test.each([
  [
    'a new purchase keeps no data of the purchase before',
    startPurchase({ merchantId: '2', amountInfo: { totalAmount: 80 } }),
    { merchantId: '2', amountInfo: { totalAmount: 80 } },
  ],
  [
    'a choice is added to the purchase, and new sums replace the old ones',
    setSelectedMerchantData({ selectedMerchantData: { amountInfo: { totalAmount: 450 } } }),
    { ...chosen, amountInfo: { totalAmount: 450 } },
  ],
  [
    'one sum can change alone',
    updateAmountInfo({ modeValue: 0 }),
    { ...chosen, amountInfo: { totalAmount: 500, modeValue: 0 } },
  ],
  ['an empty record clears the purchase', setSelectedMerchantData({ selectedMerchantData: {} }), {}],
])('%s', (_, action, expected) => {
  const started = reducer(undefined, startPurchase(chosen));
  expect(reducer(started, action).selectedMerchantData).toEqual(expected);
});
