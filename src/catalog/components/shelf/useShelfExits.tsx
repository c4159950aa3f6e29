import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { tileParameters } from '@/catalog/rules/listParameters';
import { DAILY_DEALS_CUSTOMLIST } from '@/contract/catalog';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CategoryTile } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import { keyValueStore } from '@/core/keyValueStore';
import type { Navigation } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { read } from '@/core/state/store';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';
import { isRecommendedMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { triggerBottomSheetViewState } from '@/ui/overlays/bottomSheetHelpers';
import { openOffer } from '@/vouchers/components/checkoutVoucher/openOffer';
import { TOCCheckoutPromoModal } from '@/vouchers/components/checkoutVoucher/TOCCheckoutPromoModal';
import { CustomCategoryModal } from './CustomCategoryModal';
import { reportTilePressed } from './shelfEvents';

interface Shelf {
  params: RouteParams<'ProductShelfUI'>;
  entry: Partial<CategoryTile>;
  screenName: string;
  navigation: Navigation;
}

const { TOC_EXIT_BROWSE_POPUP } = storageKeys;

/** Opens another category, or leaves the shelf. Some pop-ups are shown before that. */
export const useShelfExits = ({ params, entry, screenName, navigation }: Shelf) => {
  const offered = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher);
  const [isOfferShown, setIsOfferShown] = useState(false);
  /** Opens the screen or category that the owner has chosen. It runs when the pop-up about the daily deals closes. */
  const [wanted, setWanted] = useState<() => void>();
  const isInDailyDeals = entry.customListName === DAILY_DEALS_CUSTOMLIST;

  const goFromDeals = useCallback(
    (go: () => void) => {
      if (isInDailyDeals) triggerBottomSheetViewState(() => setWanted(() => go));
      else go();
    },
    [isInDailyDeals],
  );
  const open = useCallback(
    (tile: CategoryTile) =>
      goFromDeals(() => {
        if (!tile.name) return;
        reportTilePressed(tile, screenName);
        if (tile.id !== entry.id) navigation.setParams(tileParameters(tile));
      }),
    [goFromDeals, entry.id, screenName, navigation],
  );

  const leave = () => {
    keyValueStore.set(TOC_EXIT_BROWSE_POPUP, true);
    const { id, ...active } = read(activeMerchantSlice.selectors.merchant);
    if (isRecommendedMerchant(entry)) {
      navigateToMerchantHome({ merchant: (params.activeMerchant as MerchantRecord | undefined) ?? { id, ...active } });
    } else if (navigation.canGoBack()) navigation.goBack();
  };
  const settings = getVoucherFMCGMeta(offered);
  const goBack = () => {
    if (settings?.promo_modal && !keyValueStore.getBoolean(TOC_EXIT_BROWSE_POPUP))
      triggerBottomSheetViewState(() => setIsOfferShown(true));
    else goFromDeals(leave);
  };
  useBackHandler({ onPressBack: goBack });

  const closeOffer = (goOn: () => void) => {
    triggerBottomSheetViewState(() => setIsOfferShown(false));
    goOn();
  };
  const popUps = (
    <>
      <TOCCheckoutPromoModal
        showModal={isOfferShown}
        setShowModal={setIsOfferShown}
        activeTOCCheckoutVoucher={offered}
        promoTimer={offered?.promoTimer}
        onPressPrimaryButton={() => closeOffer(() => openOffer(offered))}
        onPressSecondaryButton={() => closeOffer(leave)}
        screenName={screenName}
      />
      {wanted ? (
        <CustomCategoryModal
          isVisible
          setVisible={() => setWanted(undefined)}
          customListData={entry as object}
          screenName={screenName}
          onSubscribe={wanted}
          onMaybeLater={wanted}
        />
      ) : null}
    </>
  );
  return { open, goBack, popUps };
};
