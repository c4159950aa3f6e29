import type { SelectedBankAccount } from './bank';
import type { Biller } from './biller';
import type { CartData, MerchantOrderPayload } from './cart';
import type { CouponRecord } from './coupon';
import type { CreditService, ExpectedBillingDate } from './credit';
import type { LoadProvider, WalletProvider } from './eServiceProvider';
import type { FormDefinition, FormField } from './form';
import type { DeliveryDate, LedraInstallment } from './order';
import type { RemittanceSelection } from './remittance';
import type { JsonText, Numeric } from './values';
import type { VoucherRecord } from './voucher';

export interface AmountInfo {
  /** The sum to pay. */
  totalAmount?: number;
  /** The part of `totalAmount` that the owner pays in the chosen way. The rest is paid on delivery. */
  modeValue?: number;
  /** An e-service's amount before fees. */
  principalAmount?: number;
  /** The amount that is set in a supplier's QR code. */
  amount?: number;
  tokaraMinimumAmount?: number;
  processingFee?: number;
}

/** A source of money, such as cards, with the provider that processes its payments. */
export interface ProviderSource {
  id: number;
  is_enabled?: boolean;
  provider?: { is_enabled?: boolean };
  /** `name` is a `PaymentSource`. */
  source?: { name?: string; is_enabled?: boolean };
}

/** A rule of the payment service for one way to pay: its fee, limits and promotion. */
export interface PaymentProfile {
  id: number;
  /** Some services send the id under this name. */
  merchant_payment_profile_id?: number;
  provider_source_id?: number;
  /** Empty or 0 if the rule applies without a promotion. */
  promo_id?: Numeric | null;
  fee?: { type?: string; value?: Numeric };
  min?: number;
  max?: number;
  /** Only for payments to suppliers by QR code. `code` is a `PaymentSource`. */
  source?: { code?: string };

  // Added by the app
  providerSource?: ProviderSource;
  paymentPromoOption?: VoucherRecord | null;
}

/** The ids that the card page needs for the payment of an order. */
export interface PaymentSession {
  payment_session_id: string;
  payment_id: string;
  payment_order_id: string;
  payment_method?: string;
  /** The id of the draft that becomes the order. */
  order_id: string;
}

export interface SelectedPayment {
  id?: string | number;
  /** The way to pay, such as coins or a card. */
  mode?: string;
  title?: string;
  type?: string;
  subOption?: string | number;
  paymentProfileId?: number;
  merchantPaymentProfile?: PaymentProfile | null;
  merchantPaymentProfileID?: number;
  defaultMerchantPaymentProfile?: PaymentProfile | null;
  defaultMerchantPaymentProfileID?: number;
  totalDiscountFromPromo?: number;
  totalRebateFromPromo?: number;
}

/** A card that was accepted. Never store any other data of the card. */
export interface CreditCardInfo {
  payment_request_id?: string;
  /** The page on which the bank asks the owner for a code. */
  bankProviderURL?: string;
  draftOrderID?: string;
  /** A key made from the ordered goods. If the goods change, the owner has to enter the card again. */
  goods?: string;
  paymentID?: string;
  paymentOrderID?: string;
  /** Only the last four digits, such as "•••• 4444". */
  cardNumber?: string;
  cardProvider?: string;
  processingFeeType?: string;
  profileFeeRate?: number;
  profileProcessingFee?: number;
  amount?: number;
  /** Includes the fee. */
  totalPayment?: number;
}

/** The coupon of a purchase; empty when there is none. */
export interface PromoInfo extends CouponRecord {
  couponCodes?: readonly string[];
  sessionId?: string;
  /** Pesos that are taken off the price or paid back. `reward_type` says which. */
  discount?: number;
  reward_type?: string;
}

type BillPayee = Partial<
  Pick<
    Biller,
    | 'short_name'
    | 'biller_type'
    | 'biller_category_name'
    | 'pre_paid_validation'
    | 'pass_on_cost'
    | 'pass_on_cost_type'
    | 'unique_identifier_field'
    | 'comms_options'
    | 'validation_token'
    | 'eServiceType'
  >
>;
type LoadPayee = Partial<Pick<LoadProvider, 'is_mobile_number' | 'sample_format' | 'number_pattern' | 'image_url'>>;
type WalletPayee = Partial<Pick<WalletProvider, 'wallet_id' | 'header' | 'description' | 'min_amount' | 'max_amount'>>;

/** The supplier, biller, provider or partner that gets the money. For store credit, the record describes the bill. */
export interface Payee extends BillPayee, LoadPayee, WalletPayee, RemittanceSelection {
  id?: string | number;
  name?: string;
  key?: string;
  category?: string;
  image?: string;
  useImageAsIs?: boolean;
  genericIcon?: string;
  eService?: string;
  credit_service_key?: string;

  // A scanned code, and its supplier
  merchant_name?: string;
  branch_name?: string;
  subunit_name?: string;
  location?: string;
  logo?: string;
  service_key?: string;
  qr_type?: string;
  qrType?: string;
  qrString?: string;
  fromHome?: boolean;
  startTime?: number;

  // A bill
  billId?: string | number;
  transactionIds?: readonly (string | number)[];
  /** The installment plan that this bill is part of. */
  planId?: number;
  isCurrentBill?: boolean;
  client_id?: string;
  /** The form with the values that were filled in. */
  form_fields?: FormDefinition | JsonText;
  /** The amount of the bill in pesos, without any fee. */
  billerAmount?: number;

  // How the purchase is paid
  billerFee?: number;
  smsFee?: number;
  paymentMode?: string;
  paymentMethod?: string;
  paymentType?: string;
  bank?: Partial<SelectedBankAccount>;
  providerId?: string | number;
  sourceId?: string | number;
  providerPayload?: JsonText;
  fetchLinkedAccounts?: boolean;
}

/** The store credit that is available for a purchase. */
export interface RequiredLedraOption {
  /** The store credit that can be used now, in pesos. */
  ledraAmount?: number;
  ledraMinCredit?: number;
  isRimbo?: boolean;
  creditServiceOptions?: readonly CreditService[];
  /** The entries of `creditServiceOptions` whose minimum amount the purchase reaches. */
  minMetCreditServiceOptions?: readonly CreditService[];
}

/** The purchase that is being paid right now. Each flow writes the fields that it needs. */
export interface PaymentInProgress {
  serviceType?: string;
  eService?: string;
  /** The app's own id for this purchase. It stays the same until the result is known. */
  reference?: string;
  /** The service's id for this purchase. */
  transactionId?: string;
  selectedMerchant?: Payee;
  amountInfo?: AmountInfo;
  selectedPayment?: SelectedPayment;
  /** True or 1 if store credit can pay the purchase. */
  billingStatus?: number | boolean;
  promoInfo?: PromoInfo;

  // An order from a supplier
  merchantId?: string;
  merchantName?: string;
  storeMinOrderAmount?: number;
  hasMetMinAmount?: boolean;
  orderPayload?: readonly MerchantOrderPayload[];
  /** The id of the deal that the order gets. It is '-1' for no deal, and '' if nothing is chosen yet. */
  selectedTOCId?: string;
  tocDiscount?: number;
  totalAmount?: number;
  deliveryFee?: number;
  deliveryFeeData?: { label?: string; value?: number };
  deliveryDatesData?: readonly DeliveryDate[];
  selectedDeliveryDate?: string;
  selectedDeliveryDateDay?: string;
  selectedDeliveryDatePosition?: number;
  hasExistingOrder?: boolean;
  dateHasExistingOrder?: boolean;
  useCartData?: CartData;
  minOrderAmount?: number;
  service_name?: string;
  expectedBillingDateOptions?: readonly ExpectedBillingDate[];
  isPriorityDeliveryDate?: boolean;
  priorityFee?: number;
  isSameDayDeliveryDate?: boolean;
  isNextDayDeliveryDate?: boolean;
  paymentModeEventButtonName?: boolean;
  /** True if the owner has agreed to the extra fee for the early delivery date. */
  isPremiumDateConfirmed?: boolean;
  isSingleMissionNoRewards?: boolean;
  isSingleMissionRewards?: boolean;
  isPriorityDeliveryOption?: boolean;
  isGuaranteedDeliveryOption?: boolean;
  isFlexibleDeliveryOption?: boolean;

  // Store credit and cards
  selectedCreditOption?: Partial<CreditService>;
  requiredLedraOption?: RequiredLedraOption;
  creditServiceKey?: string;
  dailyLimitInfo?: { hasDailyLimit?: boolean; dailyLimit?: number; isDailyLimitMaxed?: boolean };
  creditCardInfo?: CreditCardInfo;
  installmentInfo?: {
    installmentSchedule?: readonly LedraInstallment[];
    isFirstPaymentOnDelivery?: boolean;
    installmentAmount?: number;
  };

  // A cash loan
  isBlocked?: boolean;
  transferToProvider?: {
    title?: string;
    image?: string;
    provider_key?: string;
    otherPaymentInfo?: {
      customSummaryTexts?: readonly { label: string; value: string; type?: string }[];
      comment?: string;
    };
  };

  // An e-service
  category?: string;
  name?: string;
  provider?: string;
  id?: string | number;
  sku?: string;
  sku_id?: string | number;
  skuDescription?: string;
  skuStatus?: number;
  planType?: string;
  amount?: number;
  inputNumber?: string;
  /** The name of the saved customer who gets the load or the code. */
  sukiName?: string;
  /** `PROMO_TYPE_SUKI` if the purchase began with a promotion for customers. Otherwise, it is missing. */
  promotionType?: string;
  toAccountId?: string;
  formField?: readonly FormField[];
  form_fields?: JsonText;
  isSukiTransactionSaved?: boolean;
  requestObject?: Readonly<Record<string, unknown>>;
  creditAmountToUse?: number;
}
