import { OutboundQrTypes } from '@/contract/scanner';
import { perWorld, type World } from '../world';

/** What the code on a supplier's counter or bill says. The services know its sum; a payer can't choose another. */
interface SupplierCode {
  /** Those for typing are digits alone: the keypad has no letters. */
  code: string;
  id: string;
  name: string;
  qr_type?: keyof typeof OutboundQrTypes;
  amount?: string;
  /** The credit line that can pay it. */
  service_key?: string;
  /** The payment that has settled it. */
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
    // The first turns payments down, the second takes its time.
    { id: '203', name: 'Sarado Trading', service_key: 'QR_Merchants', code: '20300001', qr_type: STATIC },
    { id: '204', name: 'Mabagal Supply', service_key: 'QR_Merchants', code: '20400001', qr_type: STATIC },
    { id: '205', name: 'Dagat Grocers', service_key: 'QR_Merchants', code: '20500001', qr_type: STATIC },
  ];
});

/** The supplier behind a code. A code that names its sum can be paid once. */
export const supplierCodeOf = (world: World, code: unknown) =>
  codesOf(world).find((one) => one.code === String(code).trim() && !one.paidBy);

/** What a code asks for; undefined where the payer says how much. */
export const amountOf = ({ amount = '' }: SupplierCode) => Number(amount.replaceAll(',', '')) || undefined;

/** Any code of that supplier, since they all name it; or the very one that is asked for. */
export const supplierWithCode = (world: World, id: unknown) =>
  codesOf(world).find((one) => one.id === String(id) || one.code === String(id));

/** The codes that can still be paid. */
export const suppliersWithCodes = (world: World) => [
  ...new Map(codesOf(world).map(({ id, name }) => [id, { id, merchant_name: name, logo: '' }])).values(),
];
