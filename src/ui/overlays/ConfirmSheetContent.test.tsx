import { render, screen } from '@testing-library/react-native';
import { callTTIEvent } from '@/analytics/timing';
import { ConfirmSheetContent } from './ConfirmSheetContent';

jest.mock('@/analytics/timing', () => ({ callTTIEvent: jest.fn() }));
jest.mock('@/analytics/screenHistory', () => ({
  screenHistory: () => ({ currentScreen: 'Pay', previousScreen: 'Home' }),
}));

test('reports once how long it took to become usable, as soon as the start time is known', () => {
  const ttiStartTimeRef: { current: number | null } = { current: null };
  const sheet = () => <ConfirmSheetContent isShouldRunTTI ttiStartTimeRef={ttiStartTimeRef} componentName="topUp" />;
  const { rerender } = render(sheet());
  expect(callTTIEvent).not.toHaveBeenCalled();
  ttiStartTimeRef.current = 12.5;
  rerender(sheet());
  rerender(sheet());
  expect(callTTIEvent).toHaveBeenCalledTimes(1);
  expect(callTTIEvent).toHaveBeenCalledWith(
    expect.objectContaining({ startTime: 12.5, current_screen_name: 'Pay', previousScreenName: 'Home' }),
  );
});

test('draws only the buttons that have a label', () => {
  render(<ConfirmSheetContent primaryButtonText="Use" confirmSheetId="Voucher" />);
  expect(screen.getAllByRole('button').map(({ props }) => props.testID)).toEqual(['voucher-use']);
});
