import { TOP_UP_STATUS } from '@/contract/topUps';
import { getsummaryData, gettopupSummaryData } from './topUpSummary';

const rows = (list: ReturnType<typeof gettopupSummaryData>) => list?.map(({ key, description }) => [key, description]);

test('the summary of an online top-up adds the fee as it is shown, and leaves out rows that are switched off', () => {
  const topUp = { requestedAmount: 1000, status: TOP_UP_STATUS.SUCCESS, paymentMethod: 'GCash', serviceFee: 15.004 };
  expect(rows(gettopupSummaryData({ ...topUp, referenceId: 7 }))).toEqual([
    ['PAYMENT_METHOD_CAPITAL', 'GCash'],
    ['REFERENCE_NUMBER', '7'],
    ['TOP_UP_AMOUNT', '₱ 1,000.00'],
    ['SERVICE_FEE', '₱ 15.01'],
    ['TOTAL_PAYMENT_SMALL', '₱ 1,015.01'],
  ]);
  const extraPaymentSummaryData = { showDate: true, showTopUpAmount: false, showServiceFee: false };
  expect(rows(gettopupSummaryData({ ...topUp, referenceId: 7, extraPaymentSummaryData }))?.map(([key]) => key)).toEqual(
    ['DATE', 'PAYMENT_METHOD_CAPITAL', 'REFERENCE_NUMBER', 'TOTAL_PAYMENT_SMALL'],
  );
  expect(gettopupSummaryData({ ...topUp, status: 'CANCELLED' })).toBeUndefined();
});

test("the summary of a rider's top-up has the day, the fee and the cash to have ready", () => {
  const topUp = { requestedAmount: 500, collectionDate: '2027-01-05', collectionFee: 10, isNewFlow: true };
  expect(rows(getsummaryData({ ...topUp, referenceNumber: '17' }))).toEqual([
    ['TOP_UP_DATE', 'Jan 05, 2027'],
    ['PAYMENT_METHOD_CAPITAL', 'Cash'],
    ['REFERENCE_NUMBER', '17'],
    ['TOP_UP_AMOUNT', '₱ 500.00'],
    ['CONVENIENCE_FEE', '₱ 10.00'],
    ['TOTAL_AMOUNT_DUE', '₱ 510.00'],
  ]);
  expect(rows(getsummaryData(topUp))?.map(([key]) => key)).not.toContain('REFERENCE_NUMBER');
});
