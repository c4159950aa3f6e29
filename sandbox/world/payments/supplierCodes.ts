import { OutboundQrTypes } from '@/contract/scanner';
import { perWorld, type World } from '../world';

/** The code on a supplier's counter or bill. If it names a sum, the payer can't change that sum. */
interface SupplierCode {
  /** Codes that owners type have only digits, because the keypad has no letters. */
  code: string;
  id: string;
  name: string;
  qr_type?: keyof typeof OutboundQrTypes;
  amount?: string;
  /** The credit line that can pay it. */
  service_key?: string;
  /** The payment that has used up this code. */
  paidBy?: string;
}

const codesOf = perWorld((): SupplierCode[] => {
  const kanto = { id: '201', name: 'Kanto Supply', service_key: 'QR_Merchants' };
  const tala = { id: '202', name: 'Tala Beverages', service_key: 'QR_Merchants' };
  const { STATIC, DYNAMIC } = OutboundQrTypes;
  return [
    { ...kanto, code: '20100001', qr_type: STATIC },
    { ...kanto, code: '20100002', qr_type: DYNAMIC, amount: '1,250.00' },
    { ...kanto, code: '20100003', qr_type: DYNAMIC, amount: '0' },
    { ...kanto, code: '20100004', qr_type: DYNAMIC },
    { ...tala, code: '20200001' },
    { ...tala, code: '20200002', qr_type: STATIC, service_key: undefined },
    { ...tala, code: '20200003', qr_type: DYNAMIC, amount: '480.00', paidBy: 'counter' },
    { ...tala, code: 'TALA-COUNTER-1', qr_type: STATIC },
    // The first supplier refuses payments, and the second needs some time for them.
    { id: '203', name: 'Sarado Trading', service_key: 'QR_Merchants', code: '20300001', qr_type: STATIC },
    { id: '204', name: 'Mabagal Supply', service_key: 'QR_Merchants', code: '20400001', qr_type: STATIC },
    { id: '205', name: 'Dagat Grocers', service_key: 'QR_Merchants', code: '20500001', qr_type: STATIC },
  ];
});

/** The supplier of a code. A code that names a sum can be paid only once. */
export const supplierCodeOf = (world: World, code: unknown) =>
  codesOf(world).find((one) => one.code === String(code).trim() && !one.paidBy);

/** The sum that a code asks for. Undefined if the payer chooses the sum. */
export const amountOf = ({ amount = '' }: SupplierCode) => Number(amount.replaceAll(',', '')) || undefined;

/** The code itself, or any code of the supplier with this id. */
export const supplierWithCode = (world: World, id: unknown) =>
  codesOf(world).find((one) => one.id === String(id) || one.code === String(id));

/** All suppliers who have a code, each of them once. */
export const suppliersWithCodes = (world: World) => [
  ...new Map(codesOf(world).map(({ id, name }) => [id, { id, merchant_name: name, logo: '' }])).values(),
];
