import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { TopUpOption } from '@/contract/records/topUp';
import { TOPUP_OPTIONS } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { type Navigation, navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { openLink } from '@/platform/links/openLink';
import { getProfile } from '@/profile/rules/profile';
import { depositTexts as texts } from '@/wallet/topUp/depositTexts';

interface Switches {
  categoryIsEnabled?: boolean;
  is_enabled?: boolean;
  /** True for a deposit into a bank account of the company behind the app. The owner sends the receipt later. */
  submit_proof?: boolean;
}

/**
 * True if a way to top up is switched off. With `byCategory`, only the switch of its whole group counts. A deposit is
 * also off if the app's settings contain no account number for it.
 */
export const isDisabled = ({ categoryIsEnabled, is_enabled, submit_proof }: Switches, byCategory = true) =>
  !(byCategory ? categoryIsEnabled : is_enabled) || (submit_proof === true && !envConfig.DEPOSIT_ACCOUNT_NUMBER);

export const navigateToUnavailableScreen = (
  topUpData: { title?: string; categoryTitle?: string; popup_message?: string },
  navigation: Navigation,
) => navigation.navigate('TopUpUnavailable', { topUpData });

/** Opens the page where the owner sends a receipt. */
export const onSubmitProofPress = (screenName: string) => {
  click_button({
    parameters: { 'Button Name': ButtonNames.SUBMIT_PROOF_OF_PAYMENT, current_screen_name: screenName },
  });
  navigate('OpenHyperLinkInApp', {
    urlToNavigate: envConfig.TOKARA_TOPUP_URL,
    headerText: texts.SUBMIT_PROOF_OF_PAYMENT,
    takesPhotos: true,
  });
};

const ownStore = () => {
  const { username = '' } = getProfile().fmcg_profile?.account ?? {};
  return {
    firstDetails: { label: texts.STORE_USER_NAME, value: username },
    secondDetails: {
      label: appStrings.STORE_NAME,
      value: `${keyValueStore.get(storageKeys.STORE_NAME)}${texts.STORE}`,
    },
    showSuccessToast: false,
  };
};

/** The bank account for deposits. If a build of the app has no account number, the app offers no deposits. */
const depositAccount = () => ({
  firstDetails: { label: texts.ACCOUNT_NAME, value: envConfig.DEPOSIT_ACCOUNT_NAME },
  secondDetails: { label: appStrings.ACCOUNT_NUMBER, value: envConfig.DEPOSIT_ACCOUNT_NUMBER },
  showSuccessToast: true,
});

interface Instructions {
  item: TopUpOption;
  screenName: string;
  navigation: Navigation;
}

export const navigateToTopUpInstructions = ({ item, screenName, navigation }: Instructions) => {
  const withReceipt = {
    buttonText: texts.SUBMIT_PROOF_OF_PAYMENT,
    onPressPrimaryButton: () => onSubmitProofPress(screenName),
    copyInstructionDetails: depositAccount(),
    showLeftIcon: true,
    showRightIcon: false,
    showToastSuccess: true,
  };
  const byHeading: Readonly<Record<string, object>> = {
    [TOPUP_OPTIONS.USE_BDO_APP]: {
      buttonText: texts.OPEN_BANK_APP,
      onPressPrimaryButton: () => openLink(envConfig.DEPOSIT_BANK_APP_LINK),
      copyInstructionDetails: ownStore(),
    },
    [TOPUP_OPTIONS.DEPOSIT_BDO_BRANCH]: withReceipt,
    [TOPUP_OPTIONS.OTHER_BANKS]: withReceipt,
  };
  navigation.navigate('TopUpInstructions', {
    topUpOption: item,
    ttiTimeStart: getCurrentTime(),
    ...byHeading[item.heading],
  });
};
