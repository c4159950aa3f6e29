import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { ledraIcons } from '@/credit/rules/ledraIcons';
import type { FAQSection, HowToGetSection, WhatIsSection } from '@/education/rules/productSections';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { introductionTexts as texts } from '@/wallet/introductionTexts';
import { BRIVO_WALLET_FAQ } from './walletLinks';

const point = (label: string, description: string, image: string) => ({ label, description, image });

export const WhatIsBrivoWallet: WhatIsSection = {
  sections: [
    point(texts.ALL_IN_ONE_TO_PAY, texts.PAY_FOR_ALL, iconNames.CREDIT_CARD),
    point(texts.RECEIVE_QRPH, texts.RECEIVE_PAYMENT, iconNames.QR_CODE),
    point(texts.CASHBACK_TO_WALLET, texts.CASHBACK_AND_REWARDS, iconNames.TAGS),
    point(texts.MONITOR_CASHBACK, texts.NO_SELF_MONITORING, iconNames.LIST_CHECK),
  ],
};

export const HowToUseWallet: HowToGetSection = {
  title: texts.HOW_TO_USE_WALLET,
  connecting_word: appStrings.OR,
  imageStyle: { width: 100, height: 100 },
  sections: [
    point(appStrings.TOP_UP, texts.WALLET_TOPUP_USING, illustrationNames.PAYMENTS),
    point(texts.RECEIVE_PAYMENTS_BY_QRPH, texts.ACTIVATE_QRPH, illustrationNames.PHOTO_QR),
  ],
};

export const WalletFAQ: FAQSection = {
  title: texts.HAVE_ADDITIONAL_QUESTIONS,
  sections: [
    {
      label: `${texts.LEARN_MORE_ABOUT} ${appStrings.BRIVO_WALLET}`,
      icon: ledraIcons.QUESTION_MARK,
      type: 'LearnWallet',
      navigateParams: {
        urlToNavigate: BRIVO_WALLET_FAQ,
        faIconLeft: iconNames.ARROW_LEFT,
        headerText: `${texts.LEARN_ABOUT} ${appStrings.TOKARA}`,
      },
    },
  ],
};
