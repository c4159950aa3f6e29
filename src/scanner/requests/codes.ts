import { restPaths } from '@/contract/paths/restPaths';
import { type QRType, QRTypes } from '@/contract/scanner';
import { envConfig } from '@/core/settings/envConfig';
import type { SupplierOfCode } from '@/scanner/rules/scannedSupplier';
import { toFailure } from '@/services/requests/requestFailure';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import type { RestBody } from '@/services/requests/sending/sendRest';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';

/**
 * Returns the whole body of the answer, because only its `message` can say that a code is invalid. Some services answer
 * with 404 if they don't know the code. The body is empty then.
 */
const ask = async <Data>(
  baseURL: APIRequest['baseURL'],
  path: string,
  params: object,
): Promise<Partial<RestBody<Data>>> =>
  sendWithRawAnswer<Data>({ requestType: 'POST', baseURL, path, params }).then(
    ({ data }) => data,
    (failure) => {
      if (toFailure(failure).status !== 404) throw failure;
      return {};
    },
  );

const { SCAN_TO_PAY_API_BASE_URL, OUTBOUND_PAY_API_BASE_URL, WALLETS_TOPUP_API_BASE_URL } = envConfig;

/**
 * Asks the service what a code is for, if the code itself doesn't say it. If the service doesn't say it either, the code
 * is checked as a supplier's.
 */
export const identifyCode = async (code: string) => {
  const { IDENTIFY_QR } = restPaths.UNIVERSAL_SCANNER;
  const { data } = await ask<{ qr_use_case?: string }>(OUTBOUND_PAY_API_BASE_URL, IDENTIFY_QR, { code });
  return data?.qr_use_case || QRTypes.LEDRA_OUTBOUND;
};

/** The supplier that a code belongs to. */
export const getSupplierOfCode = async (code: string, qrType: QRType) => {
  const isScanToPay = qrType === QRTypes.SCAN_TO_PAY;
  const { data } = await ask<SupplierOfCode | null>(
    isScanToPay ? SCAN_TO_PAY_API_BASE_URL : OUTBOUND_PAY_API_BASE_URL,
    restPaths.SCAN_QR.GET_MERCHANT_DETAILS,
    { code: isScanToPay ? code.toUpperCase() : code },
  );
  return data ?? undefined;
};

/** Activates the store's own QR code, so that customers can pay the store with it. */
export const activateStoreCode = (qr_string: string) =>
  ask<{ application_status?: string }>(WALLETS_TOPUP_API_BASE_URL, restPaths.QRPH.ACTIVATE_QR, { qr_string });
