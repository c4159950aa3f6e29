import { useCallback, useEffect, useRef } from 'react';
import { type ListRenderItem, View } from 'react-native';
import { click_suggested_search } from '@/analytics/events/browsing';
import { select_all_telco_sku } from '@/analytics/events/eservices';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { LoadProduct } from '@/contract/records/eServiceProvider';
import { isDigital, isTelco } from '@/core/eServices/serviceTests';
import { goBack } from '@/core/navigation';
import { loadProductsOf } from '@/eservices/load/requests/loadProductsOf';
import { nameOf, priceOf, rebateOf } from '@/eservices/load/rules/chosenProduct';
import { loadTexts as texts } from '@/eservices/load/texts';
import { filterSKUs } from '@/eservices/rules/providers';
import { useTerms } from '@/services/payments/useTerms';
import { useCaller } from '@/services/requests/useCaller';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { CouponChoice } from '@/vouchers/components/coupons/CouponChoice';
import { RedeemptionLimitBottomSheet } from '@/vouchers/components/coupons/RedeemptionLimitBottomSheet';
import { WalletTopUpModal } from '@/wallet/components/WalletTopUpModal';
import { ConfirmDetailsBottomSheet } from './ConfirmDetailsBottomSheet';
import { InsufficientTelcoLoadModal } from './InsufficientTelcoLoadModal';
import { ProductRow } from './ProductRow';
import { SkuListLoader } from './SkuListLoader';
import { useProductSale } from './useProductSale';

interface DisplaySKUListProps {
  filterKeyword: string;
  spendable: number;
  useCase: string;
  fromQuickLoad?: boolean;
  /** True if the owner only picks a product for the previous screen, and then returns to that screen. */
  isFromQuickAccess?: boolean;
  ttiTimeStart?: number;
}

const current_screen_name = screenNames.SelectTelcoSKUActivity;

/** The products of a provider, with the sheets that lead to the payment. */
export const DisplaySKUList = ({
  filterKeyword,
  ttiTimeStart,
  isFromQuickAccess = false,
  ...sold
}: DisplaySKUListProps) => {
  const purchase = usePaymentDetailsSelector().selectedMerchantData;
  // The purchase changes with each chosen product, so keep the service and provider that it had when the list opened.
  const { eService = '', selectedMerchant: provider = {} } = useRef(purchase).current;
  const products = useTerms(() => loadProductsOf(eService, provider), `${eService} ${provider.key ?? provider.id}`);
  const sale = useProductSale(sold);
  const shown = filterSKUs({ skuList: products.data ?? [], eServiceType: eService, filterKeyword });

  const isReady = products.data !== undefined;
  useEffect(() => {
    if (!isReady) return;
    callTTIEvent({
      current_screen_name,
      previousScreenName: screenHistory().previousScreen,
      componentName: ttiComponentNames.SELECT_TELCO_SKU_ACTIVITY[eService as 'telco'],
      startTime: ttiTimeStart ?? 0,
      provider: provider.key ?? provider.name ?? '',
      service: eService,
    });
  }, [isReady]);

  const choose = (product: LoadProduct, position: number) => {
    const { name } = provider;
    const told = { id: product.code, sku: nameOf(product), amount: priceOf(product), rebate: rebateOf(product) };
    select_all_telco_sku({ parameters: { ...told, provider: name, current_screen_name } });
    if (filterKeyword) {
      const found = { suggested_search_result_clicked: product.display_name, position, search_query: filterKeyword };
      click_suggested_search({ parameters: { ...found, current_screen_name } });
    }
    if (isFromQuickAccess && isTelco(eService)) {
      sale.take(product);
      goBack();
    } else sale.choose(product);
  };
  const caller = useCaller({ choose });
  const { lookingFor } = sale;
  const renderItem = useCallback<ListRenderItem<LoadProduct>>(
    ({ item, index }) => (
      <ProductRow
        product={item}
        onPress={() => caller.callbacks.choose(item, index)}
        isBusy={lookingFor === item.code}
        testID={`load-product-${index}`}
      />
    ),
    [lookingFor, caller],
  );
  return (
    <View style={{ flex: 1, pointerEvents: sale.isLeaving ? 'none' : 'auto' }}>
      <LoadedList
        loaded={products}
        data={shown}
        keyExtractor={({ code }) => code}
        renderItem={renderItem}
        empty={<ZTEmptyList message={filterKeyword ? texts.NOTHING_FOUND : texts.NOTHING_SOLD} />}
        skeleton={<SkuListLoader />}
        failedText={texts.NOT_LOADED}
      />
      <CouponChoice
        sheetRef={sale.sheets.promos}
        coupons={sale.coupons}
        isApplying={sale.isApplying}
        onChoose={sale.apply}
        onChooseNone={() => sale.goOnWithout(sale.sheets.promos)}
      />
      <RedeemptionLimitBottomSheet
        sheetRef={sale.sheets.refusal}
        handleContinue={() => sale.goOnWithout(sale.sheets.refusal)}
        handleBottomSheetClose={sale.chooseAgain}
      />
      <ConfirmDetailsBottomSheet
        sheetRef={sale.sheets.details}
        selectedLoadData={purchase}
        handleConfirmButton={sale.confirm}
        handleEditButton={sale.edit}
        handleBottomSheetClose={sale.edit}
        screeName={current_screen_name}
        popUpName={popUpNames.ConfirmEservDetails}
        ttiTimeStart={ttiTimeStart}
        bottomSheetId="confirm-sale"
      />
      {isDigital(eService) ? (
        <InsufficientTelcoLoadModal
          isVisible={sale.isShort}
          mainButtonClick={sale.closeShort}
          secondaryButtonClick={sale.closeShort}
        />
      ) : (
        sale.isShort && <WalletTopUpModal showTopUpModal setShowTopUpModal={sale.closeShort} category={sold.useCase} />
      )}
    </View>
  );
};
