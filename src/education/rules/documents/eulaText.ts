import { envConfig } from '@/core/settings/envConfig';
import type { LegalText } from './legalText';

const { app } = envConfig;

export const generalSectionPretext =
  'You warrant that you are at least eighteen (18) years old and have the legal capacity to register and to use the application.';

/**
 * The agreement between the users of the app and its maker. Keep the order of the sections, because the table of
 * contents finds them by their position.
 */
export const eulaText: LegalText = {
  preText: `Please read this licence before you press the agree button, download or use the application.

By pressing the button, downloading or using the application, you agree to be bound by it.

If you do not agree, do not press the button, and do not download or use the application.`,
  preTextSuffix: `This is an agreement between you (the user) and the holding company of ${app} with its operating companies (together, the company). It governs your use of the application.`,
  sections: [
    {
      heading: '1. General',
      text: 'The application is licensed to you, not sold. You register with true and complete details and keep them up to date. You answer for all that is done with your account, so keep your one-time codes and your MPIN to yourself.',
    },
    {
      heading: '2. License Grant and Restrictions on Use',
      text: 'You may use the application on devices that you own or control, to buy stock and to sell services for your own store. You may not copy, change, take apart, rent out or resell it, use it to deceive anybody, or disturb the services behind it.',
    },
    {
      heading: '3. Intellectual Property Rights',
      text: 'The application, its design, its texts and its marks belong to the company or to those who have licensed them to it. This agreement gives you no right to them but that of use.',
    },
    {
      heading: '4. Restriction or Transfer',
      text: 'Your account belongs to your store. You may not sell it, lend it or pass this licence on to somebody else.',
    },
    {
      heading: '5. Use of Information',
      text: 'We use what you enter, and what the application records while you use it, to run the services, to deliver your orders and to make both better. The privacy policy tells which data that is, and what you can decide about it.',
    },
    {
      heading: '6. Third Party Content and Services',
      text: 'Suppliers, banks, e-wallets, telcos and billers offer goods and services in the application. What you buy from them is also subject to their own terms. They answer for what they offer.',
    },
    {
      heading: '7. Terms and Termination',
      text: 'This agreement holds as long as you use the application. You can end it at any time by deleting your account. We may end it, or close your account, when you break it. What you owe remains due.',
    },
    {
      heading: '8. Disclaimer of Warranties',
      text: 'We take care that the application works, but we do not promise that it is always available or free of faults. It comes as it is, as far as the law allows.',
    },
    {
      heading: '9. Limitation of Liability',
      text: 'As far as the law allows, we do not answer for indirect damage, such as profit that you did not make. Nothing here limits what the law does not allow to be limited.',
    },
    {
      heading: '10. Indemnification',
      text: 'If others claim damages from us because you have broken this agreement or the law, you make good what that costs us.',
    },
    {
      heading: '11. Compatibility',
      text: 'The application needs a supported phone or browser and a connection, for which your provider may charge you. Newer versions may stop working on old devices.',
    },
    {
      heading: '12. Product Claims',
      text: 'Check your goods when they arrive and report within the application what is missing, damaged or expired. We settle the claim with the supplier and return what you have paid for it.',
    },
    {
      heading: '13. Miscellaneous',
      text: 'The laws of the Republic of the Philippines govern this agreement. If a part of it does not hold, the rest still does. We tell you in the application before we change it.',
    },
    {
      heading: 'Terms and Conditions for the Use of the Wallet',
      text: 'Your Wallet holds a balance in pesos that you can spend in the application. It earns no interest and can only be paid out where the application offers it. Report a payment that you did not make as soon as you see it. We may hold a payment until you have proved that it is yours.',
    },
  ],
};
