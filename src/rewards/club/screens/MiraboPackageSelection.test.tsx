import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { miraboClubTestIds } from '@/rewards/club/testIds';
import MiraboPackageSelection from './MiraboPackageSelection';

jest.mock('@/ui/templates/SimpleTemplate', () => ({
  SimpleTemplate: ({ children }: { children: unknown }) => children,
}));
jest.mock('@/rewards/club/requests/invitations', () => ({ getReferralCode: () => new Promise(() => {}) }));

test('while the code for a package is loading, no other package can be chosen', async () => {
  jest.useFakeTimers();
  const packages = ['Coffee', 'Soap'].map((name) => ({ id: name, name }));
  render(createElement(MiraboPackageSelection, { route: { params: { packages } } } as never));
  const invite = screen.getByTestId(miraboClubTestIds.PACKAGE_SELECTION_SCREEN.INVITE_SUKI_TO_SIGNUP_BTN);
  await act(async () => fireEvent.press(invite));
  fireEvent.press(screen.getByLabelText('Soap'));
  screen.getByRole('checkbox', { name: 'Coffee', checked: true });
});
