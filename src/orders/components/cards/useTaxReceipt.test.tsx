import { act, renderHook } from '@testing-library/react-native';
import { showToast } from '@/platform/messages/toast';
import { saveFile } from '@/platform/storage/saveFile';
import { useTaxReceipt } from './useTaxReceipt';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/storage/saveFile', () => ({ saveFile: jest.fn() }));
jest.mock('@/platform/storage/files', () => ({ documentsFolder: '', removeFile: async () => {} }));
jest.mock('@/orders/requests/getInvoiceUrl', () => ({ getInvoiceUrl: async () => 'https://example.com/receipt' }));
jest.mock('@/services/files', () => ({
  downloadFileFromUrl: async ({ onCompleted }: { onCompleted: () => void }) => onCompleted(),
}));

test('the owner hears of a receipt that the phone could not save', async () => {
  jest.mocked(saveFile).mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve));
    throw new Error('The phone is full');
  });
  const { result } = renderHook(() => useTaxReceipt('activities'));
  await act(async () => {
    result.current.viewInvoice('1');
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
  expect(jest.mocked(showToast).mock.lastCall?.[0]).toBe('Hindi makuha ang resibo. Subukan ulit.');
});
