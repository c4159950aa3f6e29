import { eServicePaths } from '@/contract/paths/eServicePaths';
import type { LoadProduct } from '@/contract/records/eServiceProvider';
import type { Payee } from '@/contract/records/payment';
import { isDigital } from '@/core/eServices/serviceTests';
import { envConfig } from '@/core/settings/envConfig';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { isBillPaymentProcessing, isBillPaymentSuccessful } from '@/eservices/rules/outcomes';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

const { GET_DIGITAL_SKUS } = ESERVICE_MERCHANT_DATA.digital.ENDPOINTS;

interface DigitalProducts {
  status?: string;
  skus?: readonly LoadProduct[];
}

const getDigitalSKUList = async ({ id = '' }: Payee) => {
  const request = { baseURL: envConfig.DIGITAL_PRODUCTS_API_BASE_URL, path: GET_DIGITAL_SKUS(id) };
  const { status, skus } = (await sendSignedIn<DigitalProducts>(request)).data ?? {};
  return isBillPaymentSuccessful(status) || isBillPaymentProcessing(status) ? skus : undefined;
};

const telcoProducts = async ({ key }: Payee) => {
  const path = eServicePaths.telco.GET_PROVIDER_PRODUCTS;
  const request = { baseURL: envConfig.TELCO_API_BASE_URL, path, params: { key } };
  return (await sendSignedIn<readonly LoadProduct[]>(request)).data;
};

/** Fetches the products of a provider. The app asks the service each time, because prices change. */
export const loadProductsOf = async (eServiceType: string, provider: Payee) =>
  answered(await (isDigital(eServiceType) ? getDigitalSKUList(provider) : telcoProducts(provider)));
