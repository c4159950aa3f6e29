import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

export const introductionTexts = createTexts({
  HEADER: [`Kumita sa ${appStrings.KALYO_PLUS} services!`, `Earn with ${appStrings.KALYO_PLUS} services!`],
  LOAD: ['Prepaid load', 'Prepaid load'],
  LOAD_LABEL: ['Magbenta ng load sa lahat ng network.', 'Sell load for all networks.'],
  BILLS: ['Bayad sa bills', 'Bill payments'],
  BILLS_LABEL: [
    'Dito na magbayad ng kuryente, tubig at internet ang suki mo.',
    'Customers pay light, water and internet at your store.',
  ],
  PADALA: ['Pera padala', 'Remittance'],
  PADALA_LABEL: ['Magpadala at tumanggap ng pera para sa suki mo.', 'Send and receive money for your customers.'],
  SHOPS: ['Online shopping', 'Online shopping'],
  SHOPS_LABEL: ['Umorder online at kumita ng rebate.', 'Order online and earn rebates.'],
  CASH_IN: ['E-wallet cash-in', 'E-wallet cash-in'],
  CASH_IN_LABEL: ['Lagyan ng pera ang e-wallet ng suki mo.', 'Put cash into your customers’ e-wallets.'],
});
