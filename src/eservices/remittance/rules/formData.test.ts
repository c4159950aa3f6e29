import type { RemittanceInput } from '@/contract/records/remittance';
import { getFormData, getReceiverMobileNumber } from './formData';

jest.mock('@/platform/storage/files', () => ({ formPart: async (address: string) => new Blob([address]) }));

const field = (key: string, value: string | number | boolean, type = 'text') => ({
  key,
  value,
  type,
  group_key: 'transfer',
});
const data: RemittanceInput = {
  transfer: {
    form_fields: [field('amount', '1,500'), field('region_id', 0), field('is_new', true), field('note', '')],
    receiver: [field('receiver_mobile_number', '9171234567')],
  },
  signature: { form_fields: [field('signature_field', 'Signature recorded')], image: '/signature.png' },
  user_id: { id: [field('sender_id_image1', 'file:///a.png', 'image')], frontID: 'file:///a.png', backID: '' },
};

test('a remittance is sent with its fields, pictures and reference, but without empty fields', async () => {
  const form = await getFormData({ data, paymentMode: 'tokara', flow: 'send' }, 'R-1');
  const sent = [...form.entries()].map(([name, value]) => (typeof value === 'string' ? [name, value] : [name]));
  expect(sent).toEqual([
    ['amount', '1500'],
    ['is_new', 'true'],
    ['receiver_mobile_number', '9171234567'],
    ['signature_field', 'Signature recorded'],
    ['signature_image'],
    ['sender_id_image1'],
    ['payment_mode', 'tokara'],
    ['c_order_id', 'R-1'],
  ]);
  expect(getReceiverMobileNumber(data)).toBe('9171234567');
});
