import { mpinSummary } from './mpinSummary';

test.each([
  [
    { status: 'FOR_NOMINATION', showMpinSetup: false },
    { status: false, isMpinEnabled: false },
  ],
  [
    { status: 'DEVICE_VERIFICATION_PENDING', showMpinSetup: true },
    { status: true, isMpinEnabled: true },
  ],
  [
    { status: 'RESET_REQUEST_PENDING', showMpinSetup: true },
    { status: true, isMpinEnabled: true, isResetRequestPending: true },
  ],
  [
    { status: 'DISABLED', showMpinSetup: true },
    { status: true, isMpinEnabled: false },
  ],
  [
    { status: 'NEW', showMpinSetup: true },
    { status: true, isMpinEnabled: true },
  ],
])('%j is summarised as %j', (answer, summary) => {
  expect(mpinSummary(answer)).toEqual(summary);
});
