import { OutboundQrTypes } from '@/contract/scanner';
import { perWorld, type World } from '../world';

/** A code that an owner scans or types to pay a supplier. If it has an `amount`, the owner has to pay exactly that. */
interface SupplierCode {
  /** The code itself. If owners can also type it, it has only digits. */
  code: string;
  id: string;
  name: string;
  qr_type?: keyof typeof OutboundQrTypes;
  amount?: string;
  /** The key of the store credit that can pay the supplier. */
  service_key?: string;
  /** The id of the payment that has used up this code. Only codes for a single payment can be used up. */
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
    // Payments to Sarado Trading fail, and payments to Mabagal Supply stay unfinished.
    { id: '203', name: 'Sarado Trading', service_key: 'QR_Merchants', code: '20300001', qr_type: STATIC },
    { id: '204', name: 'Mabagal Supply', service_key: 'QR_Merchants', code: '20400001', qr_type: STATIC },
    { id: '205', name: 'Dagat Grocers', service_key: 'QR_Merchants', code: '20500001', qr_type: STATIC },
  ];
});

/** The supplier and the sum behind a code. Undefined if there is no such code, or if it was used up. */
export const supplierCodeOf = (world: World, code: unknown) =>
  codesOf(world).find((one) => one.code === String(code).trim() && !one.paidBy);

/** The sum that the code asks for. Undefined if the owner chooses the sum. */
export const amountOf = ({ amount = '' }: SupplierCode) => Number(amount.replaceAll(',', '')) || undefined;

/** Finds a supplier by a code or by the supplier's id. */
export const supplierWithCode = (world: World, id: unknown) =>
  codesOf(world).find((one) => one.id === String(id) || one.code === String(id));

export const suppliersWithCodes = (world: World) => [
  ...new Map(codesOf(world).map(({ id, name }) => [id, { id, merchant_name: name, logo: '' }])).values(),
];
