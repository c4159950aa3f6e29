import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { CategoryListView } from '@/catalog/components/categories/CategoryListView';
import { FlatListHeaderView } from '@/catalog/components/categories/FlatListHeaderView';
import { HeroMission } from '@/catalog/components/HeroMission';
import { useActivateZTFMCG } from '@/catalog/components/merchants/useActivateZTFMCG';
import { texts } from '@/catalog/shelfTexts';
import { startOrderTour } from '@/checkout/components/success/waysOn';
import { screenNames } from '@/contract/names/screenNames';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { WalletDetails } from '@/wallet/components/WalletDetails';

const screenName = screenNames.OrderDashBoardActivity;

/** The categories of the active supplier. */
const ProductCategories = () => {
  const merchant = useSelector(activeMerchantSlice.selectors.merchant);
  useActivateZTFMCG(merchant.id);
  useScreenFocusEffect(useCallback(() => startOrderTour(), []));
  return (
    <ProductTemplate
      screenName={screenName}
      metaDataParam={{ merchant_id: merchant.id }}
      searchText={merchant.name && texts.searchIn(merchant.name)}
      searchMerchantId={merchant.id}
      showChatButton
      testID={screenName}
    >
      <WalletDetails showLedra={false} screenName={screenName} walletId="ordering-wallet" />
      <CategoryListView
        merchantId={merchant.id}
        screenName={screenName}
        header={
          <>
            <HeroMission merchant={merchant} screenName={screenName} />
            <FlatListHeaderView merchant={merchant} />
          </>
        }
      />
    </ProductTemplate>
  );
};

export default ProductCategories;
