import { act, renderHook } from '@testing-library/react-native';
import { getCurrentPosition } from '@/platform/device/location';
import { LocationError, locationFaults, type Position } from '@/platform/device/locationRequest';
import { Toast } from '@/ui/overlays/Toast';
import { usePosition } from './usePosition';

jest.mock('@/ui/overlays/Toast', () => ({ Toast: jest.fn() }));
jest.mock('@/platform/device/location', () => ({ getCurrentPosition: jest.fn() }));

test('an owner who stops waiting goes on without a location and gets no message later', async () => {
  let fail = (_: Error) => {};
  jest.mocked(getCurrentPosition).mockReturnValue(
    new Promise<Position>((_, reject) => {
      fail = reject;
    }),
  );
  const { result } = renderHook(usePosition);
  const found = jest.fn();
  await act(async () => void result.current.locate(0).then(found));
  expect(result.current.isLocating).toBe(true);
  await act(async () => result.current.goOnWithout());
  expect(result.current.isLocating).toBe(false);
  expect(found).toHaveBeenCalledWith(undefined);
  await act(async () => fail(new LocationError(locationFaults.timedOut)));
  expect(Toast).not.toHaveBeenCalled();
});
