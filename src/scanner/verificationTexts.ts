import { appStrings } from '@/core/appStrings';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { createTexts } from '@/core/texts';
import { scannerTexts } from './texts';

const { Ledra } = LEDRA_REBRANDING;

const texts = createTexts({
  VERIFY_AGENT_SUB_TEXT: [
    'Alamin muna kung totoong taga-Storeline ang bumisita sa iyo.',
    'Make sure that your visitor really works for Storeline.',
  ],
  COULD_NOT_BE_VERIFIED: ['Hindi namin ma-verify ang taong ito', 'We could not verify this person'],
  VERIFY_AGENT_ERROR: [
    'Huwag magbigay ng pera, MPIN o OTP sa kanya. I-scan ulit ang code niya.',
    'Give them no money, MPIN or code. Scan their code once more.',
  ],
  SCAN_AGENT_QR_CODE: ['I-scan ang QR code ng agent', "Scan the agent's QR code"],
  I_VERIFY_ANG_BUMISITA_NA_AGENT: ['I-verify ang bumisitang agent', 'Verify who visits you'],
  SCAN: ['I-scan ang', 'Scan the'],
  BILL_QR_CODE: ['bill QR code', 'bill QR code'],
  I_VERIFY_ANG_BINIGAY_NA: ['I-verify ang ibinigay na', 'Verify the'],
  BILL: ['bill', 'bill that you got'],
  WAG_BAYARAN_ANG: ['Huwag munang bayaran ang', "Don't pay this"],
  BILL_NGAYON: ['bill na ito', 'bill now'],
  LEDRA_ERROR_SUB_HEADER_1: ['Hindi namin makita ang', "We can't find this"],
  LEDRA_ERROR_SUB_HEADER_2: [
    'bill na ito. Sa app ka na lang magbayad para sigurado.',
    'bill. Pay in the app to be safe.',
  ],
  VERIFYING_AGENT: ['Vine-verify ang agent…', 'Verifying the agent…'],
  VERIFIED_AGENT_ID: ['Verified na agent', 'Verified agent'],
  VERIFIED_BILL: [`Totoo ang ${Ledra} bill`, `This ${Ledra} bill is genuine`],
  CHECKING_BILL: ['Tinitingnan ang bill…', 'Checking the bill…'],
  BILL_NOT_CHECKED: [
    'Hindi pa na-check ang bill. Huwag muna itong bayaran.',
    "This bill isn't checked yet. Don't pay it for now.",
  ],
  COLLECTOR: ['Collector', 'Collector'],
  BILL_NUMBER: ['Bill number', 'Bill number'],
  DUE_DATE: ['Bayaran bago ang', 'Due on'],
});

const joined = (...parts: string[]) => parts.join(' ');

export const verifyAgentTexts = {
  ...texts,
  headerText: scannerTexts.VERIFY_ZENTARO_PERSONNEL,
  subText: texts.VERIFY_AGENT_SUB_TEXT,
  errorDetails: {
    agent: {
      header: texts.COULD_NOT_BE_VERIFIED,
      subHeader: texts.VERIFY_AGENT_ERROR,
      primaryButtonLabel: appStrings.TRY_AGAIN,
      secondaryButtonLabel: appStrings.CANCEL,
    },
    ledra: {
      header: joined(texts.WAG_BAYARAN_ANG, Ledra, texts.BILL_NGAYON),
      subHeader: joined(texts.LEDRA_ERROR_SUB_HEADER_1, Ledra, texts.LEDRA_ERROR_SUB_HEADER_2),
      primaryButtonLabel: appStrings.OK,
      secondaryButtonLabel: undefined,
    },
  },
  BUTTONS: [
    { type: 'agent', title: texts.SCAN_AGENT_QR_CODE, subtitle: texts.I_VERIFY_ANG_BUMISITA_NA_AGENT },
    {
      type: 'ledra',
      title: joined(texts.SCAN, Ledra, texts.BILL_QR_CODE),
      subtitle: joined(texts.I_VERIFY_ANG_BINIGAY_NA, Ledra, texts.BILL),
    },
  ],
  /** The lists of what an agent may and may not do have a title. In the title, a new line starts before this word. */
  DELIMITERS: { DOS: 'pagbisita', DONTS: 'si' },
} as const;
