import { eServiceTypes } from '@/contract/settings';
import { summaryRows } from './summaryRows';

const { DB_DIGITAL, DB_BILLERS } = eServiceTypes;
const wifi = { name: 'Konekta', sku: '24 hours', skuDescription: 'Arrives at once' };
const voucher = {
  name: 'Konsyerto',
  category: 'Vouchers',
  selectedMerchant: { comms_options: [{ comms_type: 'SMS' }] },
};

test.each([
  ['a WiFi code by its product', DB_DIGITAL, wifi, 'Konekta 24 hours'],
  ['a voucher that was sent to nobody, without an empty row', DB_BILLERS, voucher, 'Konsyerto'],
])('the result shows %s', (_, eServiceType, purchase, first) => {
  const result = { eServiceType, statusInfo: { status: 'SUCCESSFUL' }, totalAmount: 50, paymentMode: 'tokara' };
  const shown = summaryRows(result as never, purchase as never).map(({ message }) => message);
  expect(shown[0]).toBe(first);
  expect(shown).not.toContain('');
});
