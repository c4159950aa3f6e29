import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useGetMerchants } from '@/catalog/requests/merchants';
import { DeliveryDateReservationNudgeWrapper } from '@/checkout/components/DeliveryDateReservationNudgeWrapper';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { envConfig } from '@/core/settings/envConfig';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { scaledWithText } from '@/ui/styles/dimensions';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { TOCCNudgeWrapper } from '@/vouchers/components/checkoutVoucher/TOCCNudgeWrapper';
import { HeroMissionInfo } from '@/vouchers/components/goals/HeroMissionInfo';
import { useHeroGoal } from '@/vouchers/components/goals/useHeroGoal';
import { MyTopItemsCategory } from './MyTopItemsCategory';

interface HeroMissionProps {
  containerStyles?: StyleProp<ViewStyle>;
  /** The style of the small triangle at the bottom of the card. If it is missing, there is no triangle. */
  triangleStyles?: StyleProp<ViewStyle>;
  showSkeletonLoader?: boolean;
  /** Pass an object without an id while the supplier isn't known yet. */
  merchant?: Partial<MerchantRecord>;
  screenName?: string;
  /** The chosen products by id, each with its `quantity`. */
  selectedProducts?: Readonly<Record<string, ProductRecord>>;
  children?: ReactNode;
  childrenContainerStyles?: StyleProp<ViewStyle>;
  showDelDateReservationNudge?: boolean;
  /**
   * Set it on screens where the content below the card must not move. The card then always has its full height. If
   * there is no message, the tile of top items fills the card.
   */
  keepsPlace?: boolean;
}

/** Decides what the card says: an offer that ends soon, a reserved date, or what the cart needs for its next reward. */
export const useHeroContent = (merchantId = '', screenName = '', hasReservation = true) => {
  const offered = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher);
  const reserved = useSelector(myCartSlice.selectors.reservedDeliveryDates);
  const goal = useHeroGoal(merchantId, screenName);
  const isOwn = (id?: string | number | null) => !merchantId || String(id) === merchantId;
  if (offered && isOwn(offered.merchant_id)) return 'offer';
  if (hasReservation && reserved && isOwn(reserved.merchantID)) return 'reservation';
  return goal && 'goal';
};

const CartBadge = () => {
  const theme = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.badge} aria-hidden>
      <FAIcon icon={iconNames.SHOPPING_CART} size={15} color={theme.accentDefault} />
    </View>
  );
};

/**
 * A card with a tile for the owner's top items. Next to the tile, it shows a reserved delivery date, or what the cart
 * still needs for a reward.
 */
export const HeroMission = ({
  containerStyles,
  triangleStyles,
  showSkeletonLoader = false,
  merchant,
  screenName = '',
  selectedProducts,
  children,
  childrenContainerStyles,
  showDelDateReservationNudge = true,
  keepsPlace = false,
}: HeroMissionProps) => {
  const styles = useStyles();
  const merchantId = merchant?.id;
  const isSupplierKnown = !merchant || Boolean(merchantId);
  const newsNow = useHeroContent(merchantId, screenName, showDelDateReservationNudge);
  const news = isSupplierKnown && newsNow;
  const areDealsToCome = useAreDealsLoading();
  const suppliers = useGetMerchants();
  const isSupplierToCome = !isSupplierKnown && (suppliers.status === 'loading' || Boolean(suppliers.data?.length));
  const isLate = !news && (areDealsToCome || isSupplierToCome);
  const isLoading = showSkeletonLoader || (keepsPlace && isLate);
  const isEmpty = !news && !children && !showSkeletonLoader && !keepsPlace;
  const height = scaledWithText(screenName === screenNames.BuyLandingPage ? 80 : 90);
  const tell = () => {
    if (isLoading)
      return (
        <View style={styles.loading}>
          <SkeletonLoader width={180} />
          <SkeletonLoader width={120} />
        </View>
      );
    if (news === 'offer')
      return <TOCCNudgeWrapper merchantId={merchantId} screenName={screenName} containerStyle={{ height }} />;
    if (news === 'reservation')
      return (
        <DeliveryDateReservationNudgeWrapper
          merchantID={merchantId}
          screenName={screenName}
          containerStyle={styles.nudge}
          leftContentStyles={styles.reservation}
        />
      );
    return (
      <HeroMissionInfo
        merchantId={merchantId}
        selectedProducts={selectedProducts}
        screenName={screenName}
        mark={<CartBadge />}
      />
    );
  };
  return (
    <ReservedRoom
      name={`goal ${screenName} ${merchantId || envConfig.ZT_DEFAULT_MERCHANT_ID}`}
      isLate={isEmpty && isLate}
      usualHeight={height}
    >
      {isEmpty ? null : (
        <View style={containerStyles}>
          <View style={[styles.row, { minHeight: height }]}>
            <MyTopItemsCategory merchantId={merchantId} isRow={!news && !isLoading} />
            {news || isLoading ? <View style={styles.news}>{tell()}</View> : null}
          </View>
          {children ? <View style={childrenContainerStyles}>{children}</View> : null}
          {triangleStyles ? <View style={[styles.triangle, triangleStyles]} /> : null}
        </View>
      )}
    </ReservedRoom>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', backgroundColor: theme.surface },
  news: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.borderPrimary,
  },
  loading: { flex: 1, gap: 8, paddingHorizontal: 14 },
  nudge: { flex: 1 },
  reservation: { justifyContent: 'center', minHeight: 100 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 25,
    height: 25,
    borderRadius: 13,
    backgroundColor: theme.colorBGTextHigh,
  },
  triangle: {
    position: 'absolute',
    top: 105,
    width: 0,
    height: 0,
    borderTopWidth: 8,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderTopColor: theme.surface,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
}));
