import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { BrivoWallet, Ledra } = productNames;

export const texts = createTexts({
  NOT_ENOUGH_TOKARA: [`Kulang ang ${BrivoWallet} mo`, `Your ${BrivoWallet} isn't enough`],
  NOT_ENOUGH_TOKARA_DESCRIPTION: ['Hindi ito kaya ng balanse mo.', "Your balance doesn't cover this payment."],
  TOP_UP_TO_CONTINUE: ['Mag-top up para magpatuloy', 'Top up to continue'],
  NOT_ENOUGH_BALANCE: [
    `Kulang ang balanse ng ${BrivoWallet} mo para dito.`,
    `Your ${BrivoWallet} doesn't have enough for this.`,
  ],
  TOP_UP_NOW: ['Mag-top up na', 'Top up now'],
  STEP_CAPITAL: ['STEP', 'STEP'],

  BALANCE: [`Balanse sa ${appStrings.TOKARA}`, `${appStrings.TOKARA} balance`],
  BALANCE_IS_OLD: ['Huling alam na balanse. Subukan ulit', 'Last known balance. Try again'],
  BALANCE_NOT_LOADED: ['Hindi makuha ang balanse. Subukan ulit', "Your balance couldn't be loaded. Try again"],
  AVAILABLE_TOKARA: [`Magagamit sa ${appStrings.TOKARA}`, `Available in your ${appStrings.TOKARA}`],
  AVAILABLE_LEDRA: [`Magagamit sa ${Ledra}`, `Available ${Ledra}`],

  UNPAID_BILLS: ['May babayarang bill', 'Bills to pay'],
  VIEW_YOUR_LEDRA: [`Tingnan ang ${Ledra} mo`, `See your ${Ledra}`],
});
