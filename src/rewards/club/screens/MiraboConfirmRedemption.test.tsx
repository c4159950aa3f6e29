import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, createElement } from 'react';
import { sessionOperations } from '@/core/session';
import { miraboClubTestIds } from '@/rewards/club/testIds';
import { texts } from '@/rewards/club/texts';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import MiraboConfirmRedemption from './MiraboConfirmRedemption';
import MiraboExternalRedemptionStatus from './MiraboExternalRedemptionStatus';

jest.mock('@/ui/templates/SimpleTemplate', () => ({
  SimpleTemplate: ({ children }: { children: unknown }) => children,
}));
const mockFrame: { description?: string } = {};
jest.mock('@/checkout/components/ResultFrame', () => ({
  ResultFrame: (props: object) => {
    Object.assign(mockFrame, props);
    return null;
  },
}));

test.each([
  ['This code is only for Cebu', `This code is only for Cebu\n${texts.CODE_REFUSED}`],
  ['ALREADY_REDEEMED', texts.CODE_REFUSED],
])('if a customer’s code is refused with “%s”, the owner reads “%s”', async (message, description) => {
  sessionOperations.signIn('token');
  fakeBackEnd(({ name }) => ({
    body: name === 'redeemExternalVoucher' ? { errors: [{ message, code: 'REFUSED' }] } : { data: {} },
  }));
  const navigation = { replace: jest.fn() };
  const open = (Page: ComponentType<never>, params: object) =>
    render(createElement(Page, { route: { params }, navigation } as never));
  open(MiraboConfirmRedemption, { voucher: { promo_code: 'A1' } });
  await act(async () => {
    fireEvent.press(screen.getByTestId(miraboClubTestIds.CONFIRM_REDEMPTION_SCREEN.CONFIRM_REDEMPTION_BTN));
    await whenNoRequestRuns();
  });
  open(MiraboExternalRedemptionStatus, navigation.replace.mock.calls[0][1]);
  expect(mockFrame.description).toBe(description);
});
