import { act, renderHook } from '@testing-library/react-native';
import { envConfig } from '@/core/settings/envConfig';
import { showToast } from '@/platform/messages/toast';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { useCoverageCheck } from './useCoverageCheck';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

test.each([
  ['refuses the point', { status: 404, body: { message: 'Out at sea' } }, 'Out at sea'],
  ['has a fault', { status: 500 }, envConfig.DEFAULT_ERROR_MESSAGE],
  ['gives no answer', undefined, envConfig.DEFAULT_NO_NETWORK_MESSAGE],
])('if the service %s, the owner reads why the pin isn’t saved', async (_, answer, told) => {
  fakeBackEnd(() => answer);
  const { result } = renderHook(() => useCoverageCheck('EditMapPin'));
  await act(async () => {
    expect(await result.current({ latitude: 14.7, longitude: 120.9 })).toBeUndefined();
  });
  expect(showToast).toHaveBeenLastCalledWith(told, expect.anything());
});
