import { envConfig } from '@/core/settings/envConfig';
import type { LegalText } from './legalText';

const { app } = envConfig;

/**
 * Explains how the maker of the app uses the data of owners. Keep the order of the sections, because the table of
 * contents finds them by their position.
 */
export const privacyPolicyText: LegalText = {
  preText: `${app} respects your privacy. This policy tells which personal data we have about you, what we do with it, and what you can decide.`,
  preTextSuffix: 'It holds for the application, our web pages and whatever you tell our riders, agents and support.',
  sections: [
    {
      heading: 'Who we are',
      text: `The companies behind ${app} decide how your data is used and answer for it under the Data Privacy Act of 2012.`,
    },
    {
      heading: 'Why we collect your personal data',
      text: 'To open your account, to deliver your orders, to handle payments, loans and insurance that you ask for, to keep others out of your account, and to offer you what suits your store.',
    },
    {
      heading: 'What type of personal data we collect',
      text: 'Your name, mobile number and address; the name, place and photo of your store; your orders and payments; the make of your phone. Where you ask for credit or a higher tier: your ID and what is needed to check it. Contacts and location are read only while you use them in the application.',
    },
    {
      heading: 'Who we share your personal data with',
      text: 'Suppliers and riders who bring your orders, the banks, e-wallets, telcos, billers and insurers whose services you use, and those who keep our systems running. Each gets only what it needs. We share data with authorities where the law says so.',
    },
    {
      heading: 'How long we keep your data',
      text: 'As long as you have an account, and afterwards only as long as the law or an open claim asks for it. Then we delete it.',
    },
    {
      heading: 'How we protect your personal data',
      text: 'Data is encrypted on its way and where it is stored. Only people who need it for their work can see it. If something should happen to your data all the same, we tell you and the National Privacy Commission.',
    },
    {
      heading: 'Data on your phone',
      text: 'The application keeps some data on your phone, so that it opens quickly. All that belongs to your account is removed when you sign out.',
    },
    {
      heading: 'Your rights',
      text: 'You can object to the use of your data for offers, ask for a copy of it, have it corrected or deleted, and complain to the National Privacy Commission.',
    },
    {
      heading: 'How you can access, correct, and update the personal data we have about you',
      text: 'Open your account in the application to see and change most of it. For everything else, and to delete your account, write or call our support.',
    },
  ],
};
