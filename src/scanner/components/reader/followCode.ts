import { callTTIEvent, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import { QRApplicationMessages, QRApplicationStates } from '@/contract/qrPh';
import { OutboundQrTypes, PROMO_CODE_REFUSALS, type QRType } from '@/contract/scanner';
import { TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import type { Navigation } from '@/core/navigation';
import { getFeatureFlagStatus, isFeatureFlagStatusInActive } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { activateStoreCode, getSupplierOfCode } from '@/scanner/requests/codes';
import { getVoucher } from '@/scanner/requests/getVoucher';
import { readAgent, readBill } from '@/scanner/rules/readCode';
import { purchaseOfCode } from '@/scanner/rules/scannedSupplier';
import {
  type CodeRefusal,
  InActiveFeatureFlagStatusProps,
  InvalidQRModalProps,
  PromoAlreadyRedeemedProps,
  PromoExpireModalProps,
} from '@/scanner/rules/scanQRConstants';
import { refusalOf } from '@/services/requests/requestFailure';
import { Toast } from '@/ui/overlays/Toast';
import { getRechargeTypeById } from '@/wallet/rules/rechargeTypes';
import { topupListSlice } from '@/wallet/state/topupListSlice';

export interface ScannedCode {
  /** The text as it was scanned or typed. */
  code: string;
  /** True if the scanner accepts all kinds of codes, as it does when the owner opens it on the home screen. */
  fromHome: boolean;
  startTime: number;
}

/** The result of a check: a function that opens the next screen, or the reason why the code isn't accepted. */
type Followed = { open: (navigation: Navigation) => void } | { refusal: CodeRefusal };

const refused = { refusal: InvalidQRModalProps };

const isSwitchedOff = () => {
  const statuses = read(featureFlagsSlice.selectors.featureFlagStatus);
  return isFeatureFlagStatusInActive(getFeatureFlagStatus(statuses, featureFlagKeys.IS_SCAN_TO_PAY_ENABLED));
};

/** Refuses a code without asking a service. */
const refuseUnasked = ({ startTime }: Pick<ScannedCode, 'startTime'>): Followed => {
  callTTIEvent({ componentName: ttiComponentNames.SCAN_QR_CODE.ActualQRScanTime, startTime });
  return isSwitchedOff() ? { refusal: InActiveFeatureFlagStatusProps } : refused;
};

const paySupplier =
  (qrType: QRType) =>
  async ({ code, ...scan }: ScannedCode): Promise<Followed> => {
    if (isSwitchedOff()) return { refusal: InActiveFeatureFlagStatusProps };
    const text = code.trim();
    if (!text) return refuseUnasked(scan);
    const supplier = await getSupplierOfCode(text, qrType);
    if (!supplier || !Object.keys(supplier).length || supplier.qr_type === OutboundQrTypes.INVALID) return refused;
    const { purchase, isAmountFixed } = purchaseOfCode({ supplier, qrString: code, qrType, ...scan });
    return {
      open: (navigation) => {
        dispatch(startPurchase(purchase));
        if (isAmountFixed) setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
        navigation.replace('PaymentDetailsStack', {
          screen: isAmountFixed ? 'PaymentDetails' : 'OrderSelectedPayment',
        });
      },
    };
  };

const notVerified = (qrType: 'agent' | 'ledra', { fromHome, startTime }: ScannedCode): Followed => ({
  open: (navigation) =>
    navigation.replace('VerifyAgentStack', {
      screen: 'VerifyAgentErrorModal',
      params: { qrType, fromHome, startTime },
    }),
});

const followAgent = async ({ code, ...scan }: ScannedCode): Promise<Followed> => {
  const agent = readAgent(code);
  if (!agent) return notVerified('agent', { code, ...scan });
  return {
    open: (navigation) =>
      navigation.replace('VerifyAgentStack', { screen: 'VerifyAgentDetails', params: { ...agent, ...scan } }),
  };
};

const followBill = async ({ code, ...scan }: ScannedCode): Promise<Followed> => {
  const bill = readBill(code);
  if (!bill) return notVerified('ledra', { code, ...scan });
  return {
    open: (navigation) =>
      navigation.replace('VerifyAgentStack', { screen: 'VerifyLedraCollectorDetails', params: { ...bill, ...scan } }),
  };
};

const followRider = async ({ code: data, ...scan }: ScannedCode): Promise<Followed> => ({
  open: (navigation) => {
    const id = TOPUP_RECHARGE_TYPE.UNPLANNED_TOPUP;
    // If the app hasn't received the list of top-up types yet, `rechargeType` contains only the id.
    const rechargeType = { id, ...getRechargeTypeById(id, read(topupListSlice.selectors.rechargeTypes)) };
    Toast({ message: UNPLANNED_TOPUP.QR_SUCCESSFULLY_SCANNED_MESSAGE, kind: 'good' });
    navigation.replace('TopUpStack', { screen: 'TopUpAmountInputNew', params: { data, rechargeType, ...scan } });
  },
});

const followStoreCode = async ({ code, startTime }: ScannedCode): Promise<Followed> => {
  const { data, message } = await activateStoreCode(code);
  if (!data || !Object.keys(data).length || message === QRApplicationMessages.INVALID_QR) return refused;
  const status = data.application_status ?? QRApplicationStates.FAILED;
  return {
    open: (navigation) =>
      navigation.replace('AcceptQRPayments', { screen: 'QRApplicationStatus', params: { status, startTime } }),
  };
};

const { INVALID_CODE, PROMO_EXPIRED } = PROMO_CODE_REFUSALS;

const whyRefused = (failure: unknown): CodeRefusal => {
  // If the service gave no reason, the code may still be valid. So don't say that it was refused.
  const reason = refusalOf(failure);
  if (reason === undefined) throw failure;
  if (reason === INVALID_CODE) return InvalidQRModalProps;
  return reason === PROMO_EXPIRED ? PromoExpireModalProps : PromoAlreadyRedeemedProps;
};

export const followPromo = async ({ code }: Pick<ScannedCode, 'code'>): Promise<Followed> => {
  try {
    const voucher = await getVoucher(code);
    return voucher ? { open: (navigation) => navigation.replace('MiraboConfirmRedemption', { voucher }) } : refused;
  } catch (failure) {
    return { refusal: whyRefused(failure) };
  }
};

const follow: Readonly<Record<QRType, (scan: ScannedCode) => Promise<Followed>>> = {
  SCAN_TO_PAY: paySupplier('SCAN_TO_PAY'),
  LEDRA_OUTBOUND: paySupplier('LEDRA_OUTBOUND'),
  PERSONNEL_VERIFICATION: followAgent,
  LEDRA_BILL: followBill,
  SHIPPER_TOPUP: followRider,
  QRPH_VALIDATION: followStoreCode,
  SUKI_PROMO: followPromo,
};

/** Checks a code, and returns the next screen or the reason for a refusal. Throws if the code can't be checked. */
export const followCode = async (qrUseCase: string | undefined, scan: ScannedCode): Promise<Followed> =>
  follow[qrUseCase as QRType]?.(scan) ?? refuseUnasked(scan);
