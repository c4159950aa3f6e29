import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { texts } from '@/home/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

/** The message for an owner who presses a service that the store can't use yet. */
export interface NotActivatedContent {
  mainHeading: string;
  /** The name of an illustration. */
  imageSource: string;
  subHeadingText?: string;
  /** A sentence in three parts. The middle part is bold. */
  subHeadingText1?: string;
  subHeadingText2?: string;
  subHeadingText3?: string;
  mainButtonText: string;
  secondaryButtonText?: string;
}

const PRODUCTS_LEDRA_COMMON_DATA: NotActivatedContent = {
  mainHeading: texts.LEDRA_FOR_ORDERS_TITLE,
  imageSource: illustrationNames.LEDRA_ICON,
  subHeadingText1: texts.LEDRA_FOR_ORDERS_1,
  subHeadingText2: productNames.Ledra,
  subHeadingText3: texts.LEDRA_FOR_ORDERS_3,
  mainButtonText: texts.COMPLETE_PROFILE,
  secondaryButtonText: appStrings.CANCEL,
};

const LEDRA_COMMON_DATA: NotActivatedContent = {
  mainHeading: texts.LEDRA_TITLE,
  imageSource: illustrationNames.LEDRA_ICON,
  subHeadingText: texts.LEDRA_REASON,
  mainButtonText: appStrings.ORDER_NOW,
  secondaryButtonText: appStrings.CANCEL,
};

/** The places where the owner can open store credit, and the messages for owners who can't use it yet. */
export const ledraEntryConstants = {
  PRODUCT_HOME_SCREEN: 'PRODUCT_HOME_SCREEN',
  ACCOUNT_HOME_SCREEN: 'ACCOUNT_HOME_SCREEN',
  SERVICES_HOME_SCREEN: 'SERVICES_HOME_SCREEN',
  SERVICES_ITEMS_ACTIVITY: 'SERVICES_ITEMS_ACTIVITY',
  EXPRESS_HOME_SCREEN: 'EXPRESS_HOME_SCREEN',
  LOAD_ACTIVITY: 'LOAD_ACTIVITY',
  LEDRA_PAYMENT_OPTION: productNames.Ledra,
  TOKARA_PAYMENT_OPTION: appStrings.TOKARA,
  PRODUCTS_LEDRA_COMMON_DATA,
  LEDRA_COMMON_DATA,
} as const;
