import { renderHook, waitFor } from '@testing-library/react-native';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { useGetOutboundPaymentMethods } from './paymentMethods';

jest.mock('@/services/requests/runOperation', () => ({ runOperation: async () => ({}) }));
jest.mock('@/services/requests/sendSignedIn', () => ({ sendSignedIn: jest.fn() }));

test('the app knows the id of each payment profile of a supplier, whatever its name in the answer', async () => {
  jest.mocked(sendSignedIn).mockResolvedValue({ data: [{ id: 7 }, { merchant_payment_profile_id: '8' }] } as never);
  const { result } = renderHook(() => useGetOutboundPaymentMethods({ amount: 500 }));
  await waitFor(() => expect(result.current.data?.map(({ id }) => id)).toEqual([7, 8]));
});
