import type { OnlineShop } from '@/contract/records/eServiceProvider';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';

const { VANTIRO_PADALA, DELIVERY } = ESERVICE_MERCHANT_DATA.vantiro_express.MERCHANT_TYPES;

const isOpen = ({ is_active, is_enabled, is_blocked }: OnlineShop) => Boolean(is_active && is_enabled && !is_blocked);
const isViewPackagesVisible = (merchant: OnlineShop) => isOpen(merchant) && Boolean(merchant.show_orders);
const isPadalaVisible = (merchant: OnlineShop) =>
  isViewPackagesVisible(merchant) && merchant.merchant_type === VANTIRO_PADALA;
const isPudoVisible = (merchant: OnlineShop) =>
  isOpen(merchant) && Boolean(merchant.is_scannable) && merchant.merchant_type === DELIVERY;

/** The parcel services that a store can use. They depend on the merchants that work with the store. */
export const parcelServices = (merchants: readonly OnlineShop[] = []) => ({
  viewPackagesVisibility: merchants.some(isViewPackagesVisible),
  expressVisibility: merchants.some(isPadalaVisible),
  pudoVisibility: merchants.some(isPudoVisible),
});
