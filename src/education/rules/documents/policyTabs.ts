import { screenNames } from '@/contract/names/screenNames';
import { envConfig } from '@/core/settings/envConfig';
import { authScreenTestIds } from '@/education/testIds';
import { eulaText } from './eulaText';
import type { LegalText } from './legalText';
import { privacyPolicyText } from './privacyPolicyText';

export interface PolicyTab {
  name: 'TERMS_AND_CONDITIONS' | 'PRIVACY_POLICY';
  tab_label: string;
  tab_title: string;
  last_updated_at: string;
  /** The entries of the table of contents. `scrollIndex` is the position of the section in the document. */
  contents: readonly { label: string; scrollIndex: number }[];
  document: LegalText;
  /** The name of the document's page in events. */
  screenName: string;
  tabTestId: string;
  entryTestId: string;
}

const ids = authScreenTestIds.TERMS_CONDITION_DATA_PRIVACY_SCREEN;

export const PAGE_TITLE = `${envConfig.app} Policies`;

export const TERMS_PRIVACY_TABS: readonly [PolicyTab, PolicyTab] = [
  {
    name: 'TERMS_AND_CONDITIONS',
    tab_label: 'Terms of Service',
    tab_title: 'TERMS & CONDITIONS',
    last_updated_at: 'Last updated on July 4, 2023',
    contents: [
      { label: 'License Grant and Restrictions on Use', scrollIndex: 1 },
      { label: 'Intellectual Property Rights', scrollIndex: 2 },
      { label: 'Use of Information', scrollIndex: 4 },
      { label: 'Third Party Content and Services', scrollIndex: 5 },
      { label: 'Terms and Termination', scrollIndex: 6 },
    ],
    document: eulaText,
    screenName: screenNames.TermsAndConditions,
    tabTestId: ids.TERMS_CONDITION_DATA_PRIVACY_TERMS_TAB,
    entryTestId: ids.TERMS_CONDITION_DATA_TAB_TABLE_CONTENT,
  },
  {
    name: 'PRIVACY_POLICY',
    tab_label: 'Privacy Policy',
    tab_title: 'PRIVACY POLICY',
    last_updated_at: 'Last updated on July 13, 2023',
    contents: [
      { label: 'Why do we collect your personal data', scrollIndex: 1 },
      { label: 'What type of personal data we collect', scrollIndex: 2 },
      { label: 'Who we share your personal data with', scrollIndex: 3 },
      { label: 'How we protect your personal data', scrollIndex: 5 },
      {
        label: 'How you can access, correct, and update the personal data we have about you',
        scrollIndex: 8,
      },
    ],
    document: privacyPolicyText,
    screenName: screenNames.PrivacyPolicy,
    tabTestId: ids.TERMS_CONDITION_DATA_PRIVACY_POLICY_TAB,
    entryTestId: ids.TERMS_PRIVACY_POLICY_TAB_TABLE_CONTENT,
  },
];
