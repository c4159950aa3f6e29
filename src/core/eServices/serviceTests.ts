import { brivo, DynamicViewType, serviceNames, telcoCategories } from '@/contract/eServices';
import { PromoType } from '@/contract/promotions';
import { eServiceTypes } from '@/contract/settings';

const is = (expected: string) => (value: unknown) => value === expected;
const inCapitals = (value: unknown) => String(value ?? '').toUpperCase();
const isInAnyCase = (expected: string) => (value: unknown) => inCapitals(value) === expected;

// Each of these functions checks whether a value is the key of one e-service.
export const isTelco = is(eServiceTypes.DB_TELCO);
export const isBillers = is(eServiceTypes.DB_BILLERS);
export const isWallets = is(eServiceTypes.DB_WALLETS);
export const isDigital = is(eServiceTypes.DB_DIGITAL);
export const isMerchants = is(eServiceTypes.DB_MERCHANTS);
export const isFinance = is(eServiceTypes.DB_FINANCE);
export const isLedra = is(eServiceTypes.DB_LEDRA);
export const isQRMerchants = is(eServiceTypes.DB_QR_MERCHANTS);

// Each of these functions checks whether a value is the name of a certain tile on the e-services screen.
/** @public */
export const isMiraboPromosService = is(serviceNames.MIRABO_PROMOS);
/** @public */
export const isSukiBookService = is(serviceNames.SUKI_BOOK);

// These functions check the category or the type of a provider.
export const isTelcoCategory = isInAnyCase(telcoCategories.TELCO);
// Some providers are in several categories, such as "GAMING,SUBSCRIPTION".
export const isGamingCategory = (category: unknown) => inCapitals(category).includes(telcoCategories.GAMING);
export const isGamingOrSubscription = (category: unknown) =>
  isGamingCategory(category) || inCapitals(category).includes(telcoCategories.SUBSCRIPTION);
export const isBrivoBillerType = is(brivo);

export const isImageType = is(DynamicViewType.Image);

// These functions check what a coupon gives.
export const isRewardDisocuntType = is(PromoType.DISCOUNT);
export const isRewardRebateType = is(PromoType.DYNAMIC_REBATE);
