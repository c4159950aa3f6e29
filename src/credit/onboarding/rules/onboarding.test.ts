import { LEDRA_ONBOARDING_SOURCES } from '@/contract/credit';
import { applicationStep } from './application';
import { getLedraOnboardingProps } from './ledraOnboardingConstants';

const { BORROW, WALLET_BAR } = LEDRA_ONBOARDING_SOURCES;
const both = { isLedraEnabled: true, vudarurEnabled: true, vudarurLimit: 25_000 };

test.each<[string, Parameters<typeof getLedraOnboardingProps>[0], string, string | undefined]>([
  ['stock on credit', { ledraOnBoardingSource: BORROW, ledraInfo: both }, 'EnabledLedraOnboarding', 'Activate ledra'],
  [
    'load on credit alone, asked for stock',
    { ledraOnBoardingSource: BORROW, ledraInfo: { ...both, vudarurEnabled: false }, showCTAButton: false },
    'NotEnabledLedraOnboarding',
    'Apply for ledra',
  ],
  ['all of it', { ledraOnBoardingSource: WALLET_BAR, ledraInfo: both }, 'EnabledLedraOnboarding', 'Activate ledra'],
  ['only to be read', { ledraInfo: both, showCTAButton: false }, 'EnabledLedraOnboarding', undefined],
  ['none yet, in an app that takes applications', { isBrivoApp: true }, 'NotEnabledLedraOnboarding', 'Apply for ledra'],
  ['none yet', {}, 'NotEnabledLedraOnboarding', 'Order more to unlock ledra'],
])('%s', (_, page, screenName, buttonName) => {
  expect(getLedraOnboardingProps(page)).toMatchObject({
    screenName: expect.stringMatching(new RegExp(screenName, 'i')),
  });
  expect(getLedraOnboardingProps(page).buttonName).toBe(buttonName);
});

const statuses = (kyc: string, gps: string, photo: string, more = {}) =>
  ({ is_kyc_complete: kyc, is_gps_complete: gps, is_photo_complete: photo, ...more }) as never;

test.each([
  ['dashboard', statuses('COMPLETED', 'COMPLETED', 'COMPLETED', { is_shop_link_complete: 'NOT STARTED' })],
  ['review', statuses('PROCESSING', 'COMPLETED', 'COMPLETED')],
  ['requirements', statuses('REJECTED', 'COMPLETED', 'COMPLETED')],
  ['requirements', statuses('NOT STARTED', 'NOT STARTED', 'NOT STARTED')],
  [undefined, undefined],
  [undefined, { is_shop_link_complete: 'COMPLETED' } as never],
])('the next step of an application is: %s', (step, given) => {
  expect(applicationStep(given)).toBe(step);
});
