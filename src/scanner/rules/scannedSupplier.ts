import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import type { Payee, PaymentInProgress } from '@/contract/records/payment';
import { OutboundQrTypes, type QRType, QRTypes } from '@/contract/scanner';
import { eServiceTypes } from '@/contract/settings';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { TOKARA_MINIMUM_AMOUNT_OUTBOUND } from './scanToPayConstants';

/** The supplier that a code belongs to, as the services send it. */
export type SupplierOfCode = Payee & { amount?: string };

const { CREDIT_SERVICE_KEY, DEFAULT_OUTBOUND_SERVICE_KEY } = ESERVICE_MERCHANT_DATA[eServiceTypes.DB_QR_MERCHANTS];

interface Scan {
  supplier: SupplierOfCode;
  /** The text as it was scanned or typed. */
  qrString: string;
  qrType: QRType;
  fromHome: boolean;
  startTime: number;
}

/** The payment to start after a supplier's code was scanned. Some codes also set the amount. */
export const purchaseOfCode = ({ supplier, qrString, qrType, fromHome, startTime }: Scan) => {
  const amount = toNumber(supplier.amount);
  const isAmountFixed = !isEmpty(amount) && supplier.qr_type === OutboundQrTypes.DYNAMIC;
  const credit_service_key =
    qrType === QRTypes.LEDRA_OUTBOUND ? supplier.service_key || DEFAULT_OUTBOUND_SERVICE_KEY : CREDIT_SERVICE_KEY;
  const purchase: PaymentInProgress = {
    serviceType: serviceTypes.QR_PAYMENT,
    eService: eServiceTypes.DB_QR_MERCHANTS,
    billingStatus: true,
    amountInfo: {
      amount,
      tokaraMinimumAmount: TOKARA_MINIMUM_AMOUNT_OUTBOUND,
      ...(isAmountFixed && { totalAmount: amount, modeValue: amount }),
    },
    selectedMerchant: { ...supplier, fromHome, startTime, qrString, qrType, credit_service_key },
  };
  return { purchase, isAmountFixed };
};
