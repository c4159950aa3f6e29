import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { PAYMENT_OPTIONS as OPTION_IDS, PAYMENT_METHODS } from '@/contract/payments';
import type { PaymentProfile } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { envConfig } from '@/core/settings/envConfig';

/** The kinds of ways to pay. Don't confuse 'led-ra' with 'ledra', which is the name of a payment method. */
export const PaymentOptionTypes = {
  COD: 'cash',
  TOKARA: PAYMENT_METHODS.TOKARA,
  LEDRA: 'led-ra',
  BANK: 'bank',
  CC: 'credit_card',
} as const;
export type PaymentOptionType = (typeof PaymentOptionTypes)[keyof typeof PaymentOptionTypes];

/** What the owner pays with. Here, installments are separate from other store credit. */
export const PAYMENT_MODES = {
  COD: 'cod',
  TOKARA: envConfig.TOKARA_PAYMENT_OPTION,
  LEDRA: envConfig.LEDRA_PAYMENT_OPTION,
  LEDRA_INSTALLMENTS: 'ledra_installments',
  BANK: 'bank',
  CARD: 'card',
} as const;

export const PAYMENT_OPTION_IDS = {
  LEDRA: OPTION_IDS.LEDRA,
  ONE_TIME_PAYMENT: OPTION_IDS.REGULAR_LEDRA,
  INSTALLMENT_PAYMENT: OPTION_IDS.LEDRA_INSTALLMENTS,
} as const;

/** A way to pay, as the list shows it. */
export interface PaymentOption {
  id: number;
  type: PaymentOptionType;
  mode: string;
  title: string;
  /**
   * The title of the row for coins. If the store has no coins, the row shows `secondaryTitle`, which asks for a top-up.
   */
  primaryTitle?: string;
  secondaryTitle?: string;
  paymentProfileId?: number;
  image?: string;
  FAIconName?: string;
  icons?: readonly string[];
  /** Despite its name, this isn't about orders. The list of ways to pay is sorted by this number. */
  orderId: number;

  // Why the way to pay can't be used
  blockedText?: string;
  inSufficientLimit?: string;
  minimumAmountText?: (amount: string) => string;
  dailyLimitMaxedText?: string;
  notEnabledText?: string;

  // Calculated for a purchase
  subtitle?: string;
  isDisabled?: boolean;
  showComponent?: boolean;
  tag?: string;
  /** True if the row only groups the two kinds of store credit. */
  noInteractions?: boolean;
  subOptionId?: number;
  subOptionDescription?: string;
  storeMinOrderAmount?: number;
  availableBalance?: string;
  merchantPaymentProfile?: PaymentProfile | null;
  defaultMerchantPaymentProfile?: PaymentProfile | null;
  totalDiscountFromPromo?: number;
  totalRebateFromPromo?: number;
}

const credit = {
  type: PaymentOptionTypes.LEDRA,
  blockedText: texts.LEDRA_BLOCKED,
  inSufficientLimit: texts.LEDRA_TOO_LOW,
  minimumAmountText: texts.MINIMUM_AMOUNT,
  dailyLimitMaxedText: texts.LEDRA_DAILY_LIMIT,
};

/** All ways to pay. `getPaymentOptions` copies them and adds the details for a purchase. */
export const PAYMENT_OPTIONS: readonly PaymentOption[] = [
  {
    id: OPTION_IDS.COD,
    type: PaymentOptionTypes.COD,
    mode: PAYMENT_MODES.COD,
    title: texts.CASH_ON_DELIVERY,
    subtitle: texts.PAY_THE_RIDER,
    FAIconName: 'money-bill-wave',
    orderId: 1,
  },
  { ...credit, id: PAYMENT_OPTION_IDS.LEDRA, mode: PAYMENT_MODES.LEDRA, title: productNames.Ledra, orderId: 3 },
  {
    ...credit,
    id: PAYMENT_OPTION_IDS.ONE_TIME_PAYMENT,
    mode: PAYMENT_MODES.LEDRA,
    title: texts.ONE_TIME_PAYMENT,
    orderId: 3,
  },
  {
    ...credit,
    id: PAYMENT_OPTION_IDS.INSTALLMENT_PAYMENT,
    mode: PAYMENT_MODES.LEDRA_INSTALLMENTS,
    title: texts.INSTALLMENT_PAYMENT,
    orderId: 3,
  },
  {
    id: OPTION_IDS.TOKARA,
    type: PaymentOptionTypes.TOKARA,
    mode: PAYMENT_MODES.TOKARA,
    title: appStrings.BRIVO_WALLET,
    primaryTitle: appStrings.BRIVO_WALLET,
    secondaryTitle: texts.TOP_UP_TO_USE,
    image: 'tokara.png',
    notEnabledText: texts.TOKARA_NOT_ENABLED,
    orderId: 2,
  },
  {
    id: 8,
    type: PaymentOptionTypes.BANK,
    mode: PAYMENT_MODES.BANK,
    title: texts.BANK,
    FAIconName: 'building-columns',
    orderId: 4,
  },
  {
    id: OPTION_IDS.CREDIT_CARD,
    type: PaymentOptionTypes.CC,
    mode: PAYMENT_MODES.CARD,
    title: texts.CARD,
    FAIconName: 'credit-card',
    icons: ['Visa', 'Mastercard', 'JCB'],
    orderId: 5,
  },
];

export const LedraInstallmentSummaryTexts = { header: texts.INSTALLMENT_SUMMARY };

const sheet = (header: string, content: string) => ({ header, content, buttonText: appStrings.CONTINUE });
export const SELECT_INSTALLMENT_PLAN = sheet(texts.SELECT_PLAN, texts.SELECT_PLAN_CONTENT);
export const SELECT_PAYMENT_DATE = sheet(texts.SELECT_DATE, texts.SELECT_DATE_CONTENT);

/** The messages that `OrderDeliveryDateError` can show while an order is too small. */
export const ORDER_DELIVERY_DATE_ERROR_TYPES = {
  /** The order is below the smallest amount that the supplier accepts. */
  ALLOWED_CHECKOUT_AMOUNT: 'allowed_checkout_amount',
  CHECKOUT: 'checkout',
  DATES: 'dates',
  PAYMENT: 'payment',
} as const;

/** Why an order failed. Only a failed card payment has its own type, because the owner can try the card again. */
export const ORDER_PLACE_ERROR_TYPES = { CREDIT_CARD_PAYMENT_ERROR: 'credit_card_payment_error' } as const;

/** The question to the owner after promotions in the cart have ended. */
export const PRE_ORDER_PAYMENT_MODAL = {
  TITLE: texts.PROMOS_ENDED,
  PROCEED_CHECKOUT: texts.ORDER_WITHOUT_PROMOS,
  EDIT_CART: texts.EDIT_CART,
};

// Texts for orders that have been placed

export const MODE_OF_PAYMENT_LABELS = {
  COD: texts.CASH_ON_DELIVERY,
  TOKARA: appStrings.BRIVO_WALLET,
  LEDRA: productNames.Ledra,
  TOKARA_COD: texts.COINS_AND_CASH,
  LEDRA_COD: texts.CREDIT_AND_CASH,
};

export const MY_ORDER_TABS = [texts.ALL_ORDERS, texts.PENDING_ORDERS, texts.DELIVERED_ORDERS] as const;
export const ORDER_LIST_EMPTY = texts.NO_ORDERS;

/** The app asks this before the owner cancels an order that was paid by card. */
export const CANCEL_ORDER_DETAILS_CONFIGS = {
  PAID_BY_CREDIT_CARD: {
    BOTTOM_SHEET: {
      TITLE: texts.CANCEL_CARD_TITLE,
      DESCRIPTION: texts.CANCEL_CARD_DESCRIPTION,
      CTAS: { PRIMARY_CTA: { label: texts.CANCEL_CARD_CONFIRM }, SECONDARY_CTA: { label: texts.KEEP_ORDER } },
    },
  },
};
