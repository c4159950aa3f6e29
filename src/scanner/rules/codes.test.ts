import { OutboundQrTypes, QRTypes } from '@/contract/scanner';
import { kindOfCode, readAgent, readBill } from './readCode';
import { purchaseOfCode } from './scannedSupplier';

const { STATIC, DYNAMIC } = OutboundQrTypes;
const { LEDRA_OUTBOUND, SCAN_TO_PAY } = QRTypes;

test.each([
  ['names its supplier alone', { qr_type: STATIC }, undefined],
  ['has a sum that the payer may change', { qr_type: STATIC, amount: '250.00' }, undefined],
  ['says nothing of its kind', { amount: '250.00' }, undefined],
  ['names its sum', { qr_type: DYNAMIC, amount: '1,250.00' }, 1250],
  ['names no sum', { qr_type: DYNAMIC }, undefined],
  ['names a sum of nothing', { qr_type: DYNAMIC, amount: '0' }, undefined],
])('a code that %s', (_, supplier, fixed) => {
  const scan = { qrString: ' a1 ', qrType: LEDRA_OUTBOUND, fromHome: true, startTime: 1 };
  const { purchase, isAmountFixed } = purchaseOfCode({ supplier: { id: 7, ...supplier }, ...scan });
  expect([isAmountFixed, purchase.amountInfo?.totalAmount, purchase.amountInfo?.modeValue]).toEqual([
    fixed !== undefined,
    fixed,
    fixed,
  ]);
  expect(purchase.selectedMerchant).toMatchObject({ id: 7, qrString: ' a1 ', credit_service_key: 'Super8' });
});

test.each([
  [LEDRA_OUTBOUND, 'Lumo', 'Lumo'],
  [LEDRA_OUTBOUND, undefined, 'Super8'],
  [SCAN_TO_PAY, 'Lumo', 'QR_Merchants'],
])('the credit line that pays %s with the key %s is %s', (qrType, service_key, expected) => {
  const { purchase } = purchaseOfCode({
    supplier: { service_key },
    qrString: '',
    qrType,
    fromHome: false,
    startTime: 1,
  });
  expect(purchase.selectedMerchant?.credit_service_key).toBe(expected);
});

const agent = '{"username":"agent.tomas","code":"AGENT-2024"}';
const bill = '"https://storeline.example/bill?query=abc"';

test.each([
  ['an agent', agent, QRTypes.PERSONNEL_VERIFICATION, true, undefined],
  ['half an agent', '{"username":"agent.tomas","code":""}', QRTypes.PERSONNEL_VERIFICATION, false, undefined],
  ['a bill in quotation marks', bill, QRTypes.LEDRA_BILL, false, { token: 'abc' }],
  ['another address', 'https://storeline.example/', undefined, false, { token: undefined }],
  ['a number', '20100001', undefined, false, undefined],
  ['nothing', '', undefined, false, undefined],
])('the code of %s', (_, text, kind, isAgent, ofBill) => {
  expect([kindOfCode(text), readAgent(text) !== undefined, readBill(text)]).toEqual([kind, isAgent, ofBill]);
});
