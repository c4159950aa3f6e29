import { signUpConstants } from '@/auth/signUp/rules/signUpConstants';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { texts } from '@/education/texts';
import { getProfile } from '@/profile/rules/profile';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { themePalettes } from '@/ui/theme/editionThemes';
import type { Palette } from '@/ui/theme/palette';

export interface Heading {
  title: () => string;
  subtitle?: () => string;
}

interface Benefit {
  description: string;
  heading?: string;
  subDescription?: string;
  /** One of `illustrationNames`. */
  image: string;
}

interface Step {
  description: string;
  subDescription?: string;
  iconName: string;
}

interface OnboardingContent {
  educationalScreen1: Heading & {
    items: readonly Benefit[];
    /** A large picture in place of the list of benefits. One of `illustrationNames`. */
    completeImage?: string;
    /** True if the button opens `EducationalScreens2`. Otherwise the button ends the introduction. */
    next?: boolean;
  };
  educationalScreen2: Heading & { items: readonly Step[] };
}

/** "Welcome, Luz Dela Cruz!" */
export const greetOwner = () =>
  `${appStrings.WELCOME}, ${getProfile().fmcg_profile.account?.store?.customer_name ?? ''}!`;

const mesavo: OnboardingContent = {
  educationalScreen1: {
    title: () => texts.EDUCATIONAL_SCREEN_1_TITLE,
    items: [
      { description: texts.EDUCATIONAL_SCREEN_1_DESC_1, image: illustrationNames.VUDARUR },
      { description: texts.EDUCATIONAL_SCREEN_1_DESC_2, image: illustrationNames.LOAD_AND_BILLS },
      { description: texts.REBATES_AND_DISCOUNTS, image: illustrationNames.ZT_COIN },
      {
        description: `${texts.EDUCATIONAL_SCREEN_1_DESC_4} ${LEDRA_REBRANDING.Ledra}`,
        image: illustrationNames.CASH,
      },
    ],
    next: true,
  },
  educationalScreen2: {
    title: () => texts.EDUCATIONAL_SCREEN_2_TITLE,
    items: [
      {
        description: texts.STEP_1_CAPITAL,
        subDescription: texts.EDUCATIONAL_SCREEN_2_SUB_DESC_1,
        iconName: iconNames.SHOPPING_CART,
      },
      {
        description: texts.STEP_2_CAPITAL,
        subDescription: texts.EDUCATIONAL_SCREEN_2_SUB_DESC_2,
        iconName: iconNames.SHOPPING_BASKET,
      },
      {
        description: texts.STEP_3_CAPITAL,
        subDescription: texts.EDUCATIONAL_SCREEN_2_SUB_DESC_3,
        iconName: iconNames.MONEY_BILL,
      },
      {
        description: texts.STEP_4_CAPITAL,
        subDescription: texts.EDUCATIONAL_SCREEN_2_SUB_DESC_4,
        iconName: iconNames.CALENDAR,
      },
      {
        description: texts.STEP_5_CAPITAL,
        subDescription: texts.EDUCATIONAL_SCREEN_2_SUB_DESC_5,
        iconName: iconNames.BOX,
      },
    ],
  },
};

const standard: OnboardingContent = {
  educationalScreen1: { ...mesavo.educationalScreen1, title: greetOwner, subtitle: mesavo.educationalScreen1.title },
  educationalScreen2: {
    ...mesavo.educationalScreen2,
    title: () => texts.ONLY_FIVE_STEPS,
    subtitle: mesavo.educationalScreen2.title,
  },
};

/** In the Crumbo edition, owners can only order stock, so there is less to explain. */
const crumbo: OnboardingContent = {
  ...standard,
  educationalScreen1: {
    title: greetOwner,
    subtitle: () => texts.ORDERING_IN_SHORT,
    items: [],
    completeImage: illustrationNames.MANAGING_STORE,
  },
};

/** The introduction for new owners. It depends on the edition of the app, and in one case on the theme. */
export const onboardingContent = (theme: Palette): OnboardingContent => {
  if (isNuro()) return { ...standard, educationalScreen1: signUpConstants.educationalScreen1 };
  if (isCrumbo()) return crumbo;
  return theme === themePalettes.mesavo ? mesavo : standard;
};
