import { Fragment, useCallback, useEffect, useMemo } from 'react';
import { type ColorValue, type StyleProp, Text, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { view_carousel } from '@/analytics/events/carousels';
import { click_button, loadSection } from '@/analytics/events/popups';
import { getVouchersListTTIParams } from '@/analytics/timedParts';
import { useViewComponentTTI } from '@/analytics/timing';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { VOUCHER_TAB_KEYS, VoucherSource } from '@/contract/promotions';
import type { CouponFilter } from '@/contract/records/coupon';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { isNuro } from '@/core/settings/editions';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { isBuyLandingSource } from '@/core/values/screenTests';
import { isForSupplier } from '@/goods/rules/deals/chosenDeal';
import { HeadingWithAll } from '@/ui/lists/HeadingWithAll';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { useDeals } from '@/vouchers/components/list/useDeals';
import { type DealEntry, isDeal, isMission, isVoucher } from '@/vouchers/rules/lists/entries';
import { isForServices } from '@/vouchers/rules/lists/tabs';
import { texts } from '@/vouchers/texts';
import { E_KALYO_SUPER_DEALS, VOUCHER_HEADERS, VOUCHERS_CAROUSEL_SUBHEADERS } from '@/vouchers/voucherConstants';
import { openSuperDeals } from './openSuperDeals';
import { VouchersList } from './VouchersList';

interface VouchersProps {
  /** The packs of a product. They are only needed on that product's screen. */
  products?: readonly ProductRecord[];
  screenName?: string;
  source?: (typeof VoucherSource)[keyof typeof VoucherSource];
  /** The products that the owner has chosen, each with the chosen `quantity`. */
  selectedProducts?: readonly ProductRecord[];
  merchant?: MerchantRecord;
  isEServiceHome?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  /** Reports the carousel even on the screens that don't report it by default. */
  showEvent?: boolean;
  /** The test ids start with this. */
  vouchersId?: string;
  isMoreSuperDeals?: boolean;
  /** Shows a header above each group of deals. This works only for the sources `HOME` and `MERCHANT_SELECTION`. */
  isBonveraVoucher?: boolean;
  /** If this is set, only missions with this `metric` are shown. Vouchers are always shown. */
  eserviceSubSource?: string;
  rowsRequired?: number;
  /** The colour behind the cards. It shows in the round cuts at the edges of the cards. */
  cornerBgColor?: ColorValue;
  /** Despite its name, this is the filter for loading coupons. Without a filter, the carousel has no coupons. */
  hasListCouponsParams?: CouponFilter;
  showSectionHeader?: boolean;
  /** Called with `true` when the carousel has something to show. It is never called with `false`. */
  setHasVouchers?: (hasVouchers: boolean) => void;
}

const { HOME, MERCHANT_SELECTION, E_SERVICES, EKAL_MISSIONS, NON_EKAL_MISSIONS, CART, NO_CART, PRODUCT_CATALOG } =
  VoucherSource;
const { ALL, VUDARUR, DURIDU } = VOUCHER_TAB_KEYS;

/** On these screens, the carousel is reported only if `showEvent` is set. */
const quietSources: readonly string[] = [MERCHANT_SELECTION, EKAL_MISSIONS, E_SERVICES];

const promotionOf = (deal: DealEntry) => (isVoucher(deal) && deal.promotion_id) || [];

const titleOf = ({ source = HOME, isEServiceHome, isMoreSuperDeals }: VouchersProps) => {
  if (source === NON_EKAL_MISSIONS) return VOUCHER_HEADERS.SULIT_MISSIONS;
  if (isEServiceHome) return VOUCHER_HEADERS.DURIDU_SUPER_DEALS;
  if (source === EKAL_MISSIONS) return E_KALYO_SUPER_DEALS;
  if (isBuyLandingSource(source)) return VOUCHER_HEADERS.DEALS_FOR_YOU;
  if (source === CART || source === NO_CART) return texts.MY_SUPER_DEALS;
  return isMoreSuperDeals ? texts.MORE_SUPER_DEALS : VOUCHER_HEADERS.SUPER_DEALS;
};

/** The vouchers and missions for a screen. It renders nothing if there are none. */
export const Vouchers = (props: VouchersProps) => {
  const { source = HOME, merchant, products, selectedProducts, screenName = '', vouchersId = '' } = props;
  const { eserviceSubSource, setHasVouchers, showSectionHeader = true, showEvent = false } = props;
  const styles = useStyles();
  const { runEventViewCarousel } = view_carousel();
  // A deal without a supplier is valid only for goods that the app's maker delivers. So hide such deals on the
  // screens of other suppliers. Among the products of a supplier, hide the deals of all others, too.
  const hasOthers = source !== PRODUCT_CATALOG;
  const isMeant = useCallback(
    (voucher: VoucherRecord) =>
      !merchant?.id || isForSupplier(voucher, merchant) || (hasOthers && Boolean(voucher.merchant_id)),
    [merchant, hasOthers],
  );
  const { deals, status } = useDeals({
    source,
    products,
    selectedProducts,
    merchantId: merchant?.id,
    isMeant,
    coupons: props.hasListCouponsParams,
  });
  const hasServices = useSelector((state: object) =>
    isFeatureEnabled(featureFlagsSlice.selectors.featureFlags(state), featureFlagKeys.ESERVICES),
  );
  const groups = useMemo(() => {
    const shown = deals
      // The edition without wallets shows only missions.
      .filter(isNuro() ? isMission : isDeal)
      .filter((entry) => !eserviceSubSource || isVoucher(entry) || entry.metric === eserviceSubSource);
    if (source !== MERCHANT_SELECTION && !isNuro()) return [shown].filter((group) => group.length);
    const ofServices = shown.filter(isForServices);
    return [shown.filter((entry) => !isForServices(entry)), hasServices ? ofServices : []].filter(
      (group) => group.length,
    );
  }, [deals, eserviceSubSource, source, hasServices]);

  const count = groups.length;
  const timed = getVouchersListTTIParams(source, String(merchant?.id ?? ''));
  useViewComponentTTI({
    predicate: count > 0,
    isDoneTTI: useMemo(() => ({ current: false }), []),
    startTimeToInteractionKey: timed.key,
    shouldRemoveTTIKey: true,
    componentName: timed.name,
    merchantId: timed.id,
    screenName,
  });
  useEffect(() => {
    if (!count) return;
    setHasVouchers?.(true);
    if (source === HOME) loadSection({ section_name: CarouselNames.VOUCHERS, current_screen_name: screenName });
  }, [count, source, screenName, setHasVouchers]);

  const hasSubHeaders = props.isBonveraVoucher && (source === MERCHANT_SELECTION || source === HOME);
  const report = () => {
    if (quietSources.includes(source) && !showEvent) return;
    runEventViewCarousel({
      name_of_carousel: CarouselNames.VOUCHERS,
      merchant_id: merchant?.id,
      ...(hasSubHeaders ? { ids: groups.flat().flatMap(promotionOf) } : { data: groups.flat() }),
      current_screen_name: screenName,
    });
  };
  const openAll = (key: string) => {
    click_button({
      parameters: {
        'Button Name': ButtonNames.BONVERA_VIEW_WMORE,
        name_of_carousel: CarouselNames.VOUCHERS,
        current_screen_name: screenName,
      },
    });
    openSuperDeals(key);
  };
  return (
    <ReservedRoom name={`deals ${source} ${screenName} ${merchant?.id}`} isLate={!count && status === 'loading'}>
      {count > 0 && (
        <InViewport onEnter={report} style={props.containerStyles}>
          {showSectionHeader && (
            <HeadingWithAll
              title={titleOf(props)}
              onViewAll={() => openAll(source === E_SERVICES || source === EKAL_MISSIONS ? DURIDU : ALL)}
              style={styles.header}
              buttonId={`${vouchersId}-see-all-promos-btn`}
            />
          )}
          {groups.map((group, index) => (
            <Fragment key={index}>
              {hasSubHeaders && (
                <Text style={styles.subHeader}>
                  {isForServices(group[0]!)
                    ? VOUCHERS_CAROUSEL_SUBHEADERS.E_KALYO
                    : VOUCHERS_CAROUSEL_SUBHEADERS.VUDARUR}
                </Text>
              )}
              <VouchersList
                source={source}
                screenName={screenName}
                selectedProducts={selectedProducts}
                vouchers={group}
                vouchersListId={`${vouchersId}-${index}`}
                rowsRequired={props.rowsRequired}
                cornerBgColor={props.cornerBgColor}
                onSeeAll={() => openAll(isForServices(group[0]!) ? DURIDU : VUDARUR)}
              />
            </Fragment>
          ))}
        </InViewport>
      )}
    </ReservedRoom>
  );
};

const useStyles = createStyles((theme) => ({
  header: { paddingHorizontal: 14 },
  subHeader: {
    ...Typography.semiBoldText,
    ...TextSize.row,
    marginTop: 8,
    marginBottom: 4,
    paddingHorizontal: 14,
    color: theme.textMid,
  },
}));
