import {
  click_biller,
  select_online_shopping_merchant,
  start_bills_pay_transaction,
  start_gcash_transaction,
  start_telco_transaction,
} from '@/analytics/events/eservices';
import { click_button } from '@/analytics/events/popups';
import { generateDisplayAvailableMerchantsTTIParams } from '@/analytics/timedParts';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import { changePurchase, clearPurchase } from '@/checkout/state/paymentDetailsSlice';
import { popUpNames, useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { Biller } from '@/contract/records/biller';
import type {
  DigitalProvider,
  EServiceProvider,
  LoadProvider,
  OnlineShop,
  WalletProvider,
} from '@/contract/records/eServiceProvider';
import type { PaymentInProgress } from '@/contract/records/payment';
import type { ModalStatus } from '@/core/eServices/serviceStatus';
import {
  isBillers,
  isBrivoBillerType,
  isDigital,
  isMerchants,
  isTelco,
  isTelcoCategory,
  isWallets,
} from '@/core/eServices/serviceTests';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import {
  billerTap,
  digitalTap,
  frequentBillerTap,
  loadTap,
  shopTap,
  type TapEnd,
  walletTap,
} from '@/eservices/rules/providerTap';
import { openApp } from '@/platform/links/openApp';
import { openLink } from '@/platform/links/openLink';
import { Toast } from '@/ui/overlays/Toast';
import { runClosePopUpEvent, runPopUpButtonClickEvent, runViewPopUpEvent } from './popupEvents';

export interface ProviderTap<Provider = EServiceProvider> {
  item: Provider;
  eServiceType: string;
  screenName: string;
  /** Changes only the given fields of the status that `EServiceMerchantStatusModal` shows. */
  setModalActiveStatus: (part: Partial<ModalStatus>) => void;
  /** Shows `CompleteProfileModal`. */
  setShowProfileModal: (isShown: boolean) => void;
  /** The use case that events report. */
  useCaseParams?: string;
  fromQuickLoad?: boolean;
  /** True if the owner tapped the biller in the list of frequently used billers. */
  isFrequent?: boolean;
  /** For bills, the category whose list was tapped. */
  category?: string;
  /** The provider's position in the list, for search events. */
  index?: number;
  searchText?: string;
  runClickFmcgSuggestedSearch?: (event: { parameters: object }) => void;
}

const hasTiers = () => !envConfig.IS_TIERS_DISABLED;

/** Tells the owner why the provider can't be used now. */
const tell = (end: TapEnd, tap: ProviderTap, name: string) => {
  const { screenName, setModalActiveStatus, setShowProfileModal, useCaseParams: use_case, item } = tap;
  const show = (popup: string, part: Partial<ModalStatus>, others = {}) => {
    runViewPopUpEvent(popup, screenName, others);
    setModalActiveStatus(part);
  };
  if (end === 'completeProfile') setShowProfileModal(true);
  if (end === 'notActivated') show(popUpNames.ServiceItemNotActivated, { NOT_ACTIVATED: name });
  if (end === 'blocked') show(popUpNames.MerchantItemBlockedPopUp, { BLOCKED: true });
  if (end === 'offline') show(popUpNames.NetworkOfflinePopUp, { OFFLINE: true });
  if (end === 'partnerApp') show(popUpNames.InstallFetchuPopUP, { FETCHU: true });
  if (end === 'unavailable') {
    const SERVICE_PROVIDER_UNAVAILABLE = { item };
    show(popUpNames.ServiceUnavailable, { SERVICE_PROVIDER_UNAVAILABLE }, { use_case, provider: item.name });
  }
};

const sell = (item: LoadProvider | DigitalProvider | WalletProvider, { eServiceType, fromQuickLoad }: ProviderTap) => {
  const { name, wallet_id = '', sku = '' } = item;
  const data = {
    name,
    id: wallet_id,
    sku,
    provider: name,
    selectedMerchant: item,
    eService: eServiceType,
    serviceType: serviceTypes.ESERV,
  } as PaymentInProgress;
  changePurchase(data);
  const ttiTimeStart = getCurrentTime();
  if (!isWallets(eServiceType)) {
    navigate('LoadStack', { screen: 'MobileNumberInputScreen', params: { ttiTimeStart, fromQuickLoad } });
  } else if (toBoolean(keyValueStore.get(`wallet_${wallet_id}`))) {
    navigate('LoadStack', { screen: 'EWalletTopUpScreen', params: { ttiTimeStart } });
  } else navigate('LoadStack', { screen: 'TermsTemplate', params: { eServiceType, data, wallet_id } });
};

const startLoad = ({ item, screenName }: ProviderTap, description = '', use_case = '') => {
  const { name: provider } = item;
  if (provider)
    start_telco_transaction({ parameters: { provider, description, use_case, current_screen_name: screenName } });
};

const tapLoad = (item: LoadProvider, tap: ProviderTap) => {
  startLoad(tap, item.subtext, isTelcoCategory(item.category) ? useCases.BuyLoad : useCases.GamingAndEPins);
  const isSet = (key: string) => toNumber(keyValueStore.get(key)) !== 0;
  const store = {
    isInactive: isSet(storageKeys.IS_TELCO_IN_ACTIVE),
    isEnabled: toNumber(keyValueStore.get(storageKeys.IS_TELCO_ENABLED)) === 1,
    isBlocked: isSet(storageKeys.IS_TELCO_BLOCKED),
  };
  const end = loadTap(item, store, hasTiers());
  if (end === 'sale') sell(item, tap);
  else tell(end, tap, item.name);
};

const tapDigital = (item: DigitalProvider, tap: ProviderTap) => {
  startLoad(tap);
  const end = digitalTap(item);
  if (end === 'sale') sell(item, tap);
  else tell(end, tap, item.name);
};

const tapWallet = (item: WalletProvider, tap: ProviderTap) => {
  const { name, description = '', header = '' } = item;
  click_button({
    parameters: { 'Button Name': name, Description: description, current_screen_name: tap.screenName },
  });
  start_gcash_transaction({
    parameters: {
      current_screen_category: name,
      provider: name,
      description: header ?? description,
      current_screen_name: screenNames.ServicesItemsActivity,
    },
  });
  const end = walletTap(item, hasTiers());
  if (end === 'sale') sell(item, tap);
  else if (end === 'offline') tap.setModalActiveStatus({ OFFLINE: true });
  else tell(end, tap, name);
};

const tapBiller = (item: Biller, tap: ProviderTap) => {
  const { name, short_name, biller_category_name, biller_type } = item;
  const { eServiceType, screenName: current_screen_name, category, searchText, useCaseParams: use_case } = tap;
  const { isFrequent = false } = tap;
  const ttiTimeStart = getCurrentTime();
  const category_name = biller_category_name || null;
  if (!isFrequent) click_biller({ parameters: { current_screen_name, sku_name: short_name } });
  if (name) {
    const about = { provider: name, is_frequent: Number(isFrequent), use_case: useCases.PayBills };
    start_bills_pay_transaction({ parameters: { ...about, category_name, current_screen_name } });
  }
  if (searchText || category) {
    tap.runClickFmcgSuggestedSearch?.({
      parameters: {
        'Search Query': searchText,
        'Suggested search result clicked': name ?? '',
        position: tap.index ?? -1,
        use_case,
        category_name,
        current_screen_name,
      },
    });
  }
  const end = isFrequent ? frequentBillerTap(item) : billerTap(item, hasTiers());
  if (end !== 'sale') return tell(end, tap, short_name);
  changePurchase({
    selectedMerchant: { ...item, eServiceType },
    eService: eServiceType,
    category: category || biller_category_name,
    serviceType: serviceTypes.ESERV,
  } as PaymentInProgress);
  const isAccepted = toBoolean(keyValueStore.get(storageKeys.IS_BILLS_TERMS_ACCEPTED));
  if (isAccepted || isBrivoBillerType(biller_type)) {
    navigate('BillersStack', { initialRouteName: 'BillsPayment', ttiTimeStart });
  } else navigate('BillersStack', { eServiceType, billerCategoryName: biller_category_name });
};

const tapShop = async (item: OnlineShop, tap: ProviderTap) => {
  const { id, name, simple_name = name, user_link } = item;
  const startTime = getCurrentTime();
  const { screenName } = tap;
  select_online_shopping_merchant({
    parameters: { Position: id, merchant_name: name, current_screen_name: screenName },
  });
  const end = shopTap(item);
  const isOpen =
    end === 'partnerApp'
      ? openApp(envConfig.FETCHU_PACKAGE)
      : end === 'sale' && !!user_link && (await openLink(user_link));
  callTTIEvent({
    current_screen_name: simple_name,
    provider: simple_name,
    merchantId: String(id),
    ...generateDisplayAvailableMerchantsTTIParams({ eServiceType: tap.eServiceType, isOnlineShopping: true }),
    previousScreenName: screenName,
    startTime,
    success: isOpen,
  });
  if (isOpen) return;
  if (end === 'sale') Toast({ message: envConfig.DEFAULT_APP_NOT_FOUND_ERROR });
  else tell(end, tap, simple_name);
};

/**
 * Handles every tap on a provider. It opens the sale. If the store can't sell for this provider now, a dialog of the
 * screen explains why.
 */
const handleOnMerchantClick = (tap: ProviderTap) => {
  const { item, eServiceType } = tap;
  clearPurchase();
  if (isDigital(eServiceType)) tapDigital(item as DigitalProvider, tap);
  else if (isMerchants(eServiceType)) tapShop(item as OnlineShop, tap);
  else if (isTelco(eServiceType)) tapLoad(item as LoadProvider, tap);
  else if (isWallets(eServiceType)) tapWallet(item as WalletProvider, tap);
  else if (isBillers(eServiceType)) tapBiller(item as Biller, tap);
};

export const providerTapHandlers = {
  handleOnMerchantClick,
  runViewPopUpEvent,
  runPopUpButtonClickEvent,
  runClosePopUpEvent,
};
