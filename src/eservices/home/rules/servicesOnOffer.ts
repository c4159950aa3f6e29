import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { eServiceTypes } from '@/contract/settings';
import { billerTyes } from '@/core/eServices/eServiceEnums';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import type { EServicesStatus } from '@/eservices/state/eServicesDataSlice';

/** A tile on the home of the services. */
export interface ServiceTile {
  serviceName: string;
  /** Missing if the tile doesn't open an e-service. */
  eServiceType?: string;
  iconName: string;
  /** The tile's position on the home. If two tiles have the same position, only the first shows. */
  index: number;
  serviceSummary?: string;
  category?: string;
  isNew?: boolean;
}

interface Offer {
  services: EServicesStatus;
  featureFlags: Readonly<Record<string, unknown>>;
  /** True if the store, or this edition of the app, is mainly for e-services. Then there are fewer tiles. */
  iseservFirstExperienceOrBrivo: boolean;
}

const rows = ESERVICE_MERCHANT_DATA;
const { TELCO, GAMING, categories } = rows.telco;

const tile = (
  row: { INDEX: number; SERVICE_NAME: string; SERVICE_SUMMARY?: string },
  iconName: string,
  eServiceType?: string,
  more?: Partial<ServiceTile>,
): ServiceTile => ({
  serviceName: row.SERVICE_NAME,
  eServiceType,
  iconName,
  index: row.INDEX,
  serviceSummary: row.SERVICE_SUMMARY,
  ...more,
});

/**
 * True once all services that can add a tile have answered. Before that, a new tile could still appear and move the
 * tile that the owner is about to press.
 */
export const areTilesKnown = ({ billers, wallets, merchants, digital, finance }: EServicesStatus) =>
  [billers, wallets, merchants, digital, finance].every(Boolean);

/** The tiles that the home of the services shows to a store. */
export const checkStatusAndFetchEServices = ({
  services,
  featureFlags,
  iseservFirstExperienceOrBrivo: isShort,
}: Offer) => {
  const { billers, wallets, digital, finance, merchants, billersCategories } = services;
  const { DB_TELCO, DB_BILLERS, DB_WALLETS, DB_MERCHANTS, DB_DIGITAL, DB_FINANCE } = eServiceTypes;
  const isOn = (flag: string) => isFeatureEnabled(featureFlags, flag);
  const voucherCategory = billersCategories?.response?.find(({ name }) => name === billerTyes.voucher);
  const hasVouchers = billers?.response?.some(
    ({ biller_category_name }) => biller_category_name === billerTyes.voucher,
  );
  const mirabo = rows[eServiceTypes.MIRABO_PROMOS];
  const book = rows[eServiceTypes.SUKI_BOOK];
  const vouchers = rows[eServiceTypes.VOUCHERS];
  const cashOut = rows[eServiceTypes.SUKI_CASHOUT];

  // Every store can sell load and games, so `TELCO` and `GAMING` show before any service has answered.
  const offered: readonly (ServiceTile | false | undefined)[] = [
    tile(TELCO, TELCO.ICONE_NAME_V2, DB_TELCO, { category: categories.TELCO }),
    billers?.all_services && tile(rows.billers, rows.billers.ICONE_NAME_V2, DB_BILLERS),
    wallets?.all_services && tile(rows.wallets, rows.wallets.ICONE_NAME_V2, DB_WALLETS),
    isOn(featureFlagKeys.IS_MY_QRPH_ENABLED) && tile(cashOut, cashOut.ICON_NAME_V2),
    tile(GAMING, GAMING.ICONE_NAME_V2, DB_TELCO, { category: categories.GAMING }),
    !isShort && merchants?.all_services && tile(rows.merchants, rows.merchants.ICONE_NAME_V2, DB_MERCHANTS),
    !isShort && digital?.all_services && tile(rows.digital, rows.digital.ICON_NAME, DB_DIGITAL),
    !isShort && finance?.all_services && tile(rows.finance, rows.finance.ICONE_NAME_V2, DB_FINANCE),
    !isShort && isOn(featureFlagKeys.MIRABO_PROMOS) && tile(mirabo, mirabo.ICON_NAME),
    isOn(featureFlagKeys.MANAGE_STORE) && tile(book, book.ICON_NAME),
    hasVouchers &&
      tile(vouchers, vouchers.ICON_NAME, DB_BILLERS, {
        isNew: vouchers.isNew,
        category: voucherCategory && String(voucherCategory.id),
      }),
  ];
  const byIndex = new Map<number, ServiceTile>();
  for (const entry of offered) if (entry && !byIndex.has(entry.index)) byIndex.set(entry.index, entry);
  const [load, ...others] = [...byIndex.values()];
  return {
    isBillersEnabled: billers?.isBillersEnabled,
    ...(!isShort && { is_merchant_enabled: merchants?.is_merchant_enabled }),
    // Load comes first, because most owners come for it.
    allServicesData: [load!, ...others.sort((one, other) => one.index - other.index)],
  };
};
