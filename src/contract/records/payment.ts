import type { CreditServiceOption } from './credit';
import type { DeliveryDate } from './order';
import type { JsonText, Numeric } from './values';

export interface AmountInfo {
  /** What is due. */
  totalAmount?: number;
  /** The part paid with the chosen balance or credit. */
  modeValue?: number;
  /** An e-service's amount before fees. */
  principalAmount?: number;
  /** Read from a supplier's code. */
  amount?: number;
  tokaraMinimumAmount?: number;
}

/** A rule of the payment service for one way to pay: its fee and promotion. */
export interface PaymentProfile {
  id?: string;
  fee?: { type?: string; value?: Numeric };
  paymentPromoOption?: Record<string, unknown> | null;
  [field: string]: unknown;
}

export interface SelectedPayment {
  id?: string | number;
  mode?: string;
  title?: string;
  type?: string;
  subOption?: string | number;
  paymentProfileId?: string;
  merchantPaymentProfile?: PaymentProfile;
  merchantPaymentProfileID?: string;
  defaultMerchantPaymentProfile?: PaymentProfile;
  defaultMerchantPaymentProfileID?: string;
  totalDiscountFromPromo?: number;
  totalRebateFromPromo?: number;
}

export interface CreditCardInfo {
  draftOrderID?: string;
  paymentID?: string;
  paymentOrderID?: string;
  /** Masked. */
  cardNumber?: string;
  cardProvider?: string;
  processingFeeType?: string;
  profileFeeRate?: Numeric;
  profileProcessingFee?: Numeric;
  amount?: Numeric;
  totalPayment?: Numeric;
  [field: string]: unknown;
}

/** Who is paid: a supplier, biller, provider or partner, or a bill. */
export interface Payee {
  id?: string | number;
  name?: string;
  key?: string;
  category?: string;
  image?: string;
  useImageAsIs?: boolean;
  genericIcon?: string;
  eService?: string;
  credit_service_key?: string;

  // A code that was scanned
  qr_type?: string;
  qrType?: string;
  qrString?: string;
  fromHome?: boolean;
  startTime?: number;

  // A bill
  billId?: string | number;
  transactionIds?: (string | number)[];
  isCurrentBill?: boolean;
  client_id?: string;
  form_fields?: { views?: unknown[]; [field: string]: unknown };

  // How it is paid
  billerFee?: Numeric;
  smsFee?: Numeric;
  paymentMode?: string;
  paymentMethod?: string;
  paymentType?: string;
  bank?: string;
  providerId?: string;
  sourceId?: string;
  providerPayload?: JsonText;
  fetchLinkedAccounts?: boolean;
  [field: string]: unknown;
}

/** The purchase that is being paid right now. Each flow writes the fields that it needs. */
export interface PaymentInProgress {
  serviceType?: string;
  eService?: string;
  selectedMerchant?: Payee;
  amountInfo?: AmountInfo;
  selectedPayment?: SelectedPayment;
  /** Whether store credit may pay it. */
  billingStatus?: number | boolean;
  promoInfo?: { sessionId?: string; discount?: number; reward_type?: string; value?: string; campaign?: unknown };

  // An order from a supplier
  merchantId?: string;
  merchantName?: string;
  selectedTOCId?: string;
  tocDiscount?: number;
  totalAmount?: number;
  deliveryFee?: number;
  deliveryFeeData?: { label?: string; value?: Numeric };
  deliveryDatesData?: DeliveryDate[];
  selectedDeliveryDate?: string;
  selectedDeliveryDateDay?: string;
  selectedDeliveryDatePosition?: number;
  hasExistingOrder?: boolean;
  dateHasExistingOrder?: boolean;
  useCartData?: boolean;
  minOrderAmount?: number;
  service_name?: string;
  expectedBillingDateOptions?: unknown[];
  isPriorityDeliveryDate?: boolean;
  priorityFee?: number;
  isSameDayDeliveryDate?: boolean;
  isNextDayDeliveryDate?: boolean;
  paymentModeEventButtonName?: boolean;
  isSingleMissionNoRewards?: boolean;
  isSingleMissionRewards?: boolean;
  isPriorityDeliveryOption?: boolean;
  isGuaranteedDeliveryOption?: boolean;
  isFlexibleDeliveryOption?: boolean;

  // Store credit and cards
  selectedCreditOption?: Partial<CreditServiceOption>;
  requiredLedraOption?: {
    ledraAmount?: number;
    ledraMinCredit?: number;
    isRimbo?: boolean;
    minMetCreditServiceOptions?: unknown[];
  };
  creditServiceKey?: string;
  dailyLimitInfo?: Record<string, unknown>;
  creditCardInfo?: CreditCardInfo;
  installmentInfo?: {
    installmentSchedule?: unknown[];
    isFirstPaymentOnDelivery?: boolean;
    installmentAmount?: string | number;
  };

  // A cash loan
  isBlocked?: boolean;
  transferToProvider?: unknown;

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
  amount?: Numeric;
  inputNumber?: string;
  toAccountId?: string;
  formField?: unknown;
  form_fields?: JsonText;
  isSukiTransactionSaved?: boolean;
  requestObject?: Record<string, unknown>;
  creditAmountToUse?: number;
  [field: string]: unknown;
}
