import type { EServicePayload } from '@/contract/records/eServicePayment';
import type { Payee, PaymentInProgress } from '@/contract/records/payment';
import type { ResponseUrls } from '@/contract/records/topUp';
import type { Numeric } from '@/contract/records/values';
import { eServiceTypes } from '@/contract/settings';
import type { Screens } from '@/core/routes';
import { prefixMobileNumberWith0 } from '@/core/values/mobileNumbers';
import { toNumber } from '@/core/values/numbers';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { isByMobileNumber, isMobileNumber, shownNumber } from './customerNumber';
import { ESERVICE_MERCHANT_DATA } from './eServiceMerchantData';

const { SEND_MONEY, RECEIVE_MONEY } = ESERVICE_MERCHANT_DATA.finance.REMITTANCE_TYPES;

/** The data that the phone stores about a payment until its result is known. */
export interface PaidService {
  /** The product and its customer in one text, for messages to the owner. */
  name: string;
  /** The sum and the way to pay, as the result shows them. */
  sum?: Pick<Screens['TransactionStatusScreen'], 'totalAmount' | 'processingFee' | 'paymentMode'>;
  /** For a load, its entry in the log of recent loads. */
  load?: { payload: Omit<EServicePayload, 'order_id'>; phone_number: string; providerId?: number };
  /** What the customer waits for after this payment: cash from the owner, or a code, which the history shows. */
  gives?: 'cash' | 'code';
  /** The biller that gets the money. Set only for a customer's bill. */
  billerId?: Numeric;
  /** The bill of store credit that the owner pays. Missing for all other payments. */
  bill?: Pick<Payee, 'transactionIds' | 'planId' | 'paymentMethod'> & { billId: Numeric };
  /** The bank's page on which the owner pays the bill of store credit. */
  bankPage?: ResponseUrls;
}

/** The customer's number or account. */
export const customerOf = ({ selectedMerchant, inputNumber = '', toAccountId = '' }: PaymentInProgress) => {
  return isMobileNumber(inputNumber) && isByMobileNumber(selectedMerchant)
    ? prefixMobileNumberWith0(inputNumber)
    : toAccountId || inputNumber;
};

const givenTo = ({ eService, selectedMerchant }: PaymentInProgress): PaidService['gives'] => {
  if (selectedMerchant?.flow === RECEIVE_MONEY.label) return 'cash';
  return selectedMerchant?.flow === SEND_MONEY.label || eService === eServiceTypes.DB_DIGITAL ? 'code' : undefined;
};

export const getPaidService = (purchase: PaymentInProgress): PaidService => {
  const {
    eService,
    name = '',
    provider = name,
    sku = '',
    sukiName,
    amount = '',
    inputNumber = '',
    selectedMerchant,
  } = purchase;
  const customer = shownNumber(selectedMerchant, inputNumber) || customerOf(purchase);
  return {
    name: [sku || provider, customer && texts.FOR, customer].filter(Boolean).join(' '),
    gives: givenTo(purchase),
    ...(eService === eServiceTypes.DB_TELCO && {
      load: {
        payload: { name: sukiName || customer, provider, sku, amount: String(amount) },
        phone_number: inputNumber,
        providerId: toNumber(selectedMerchant?.id),
      },
    }),
    ...(eService === eServiceTypes.DB_BILLERS && { billerId: selectedMerchant?.id }),
    ...(selectedMerchant?.billId !== undefined && {
      bill: {
        billId: selectedMerchant.billId,
        transactionIds: selectedMerchant.transactionIds,
        planId: selectedMerchant.planId,
        paymentMethod: selectedMerchant.paymentMethod,
      },
    }),
  };
};
