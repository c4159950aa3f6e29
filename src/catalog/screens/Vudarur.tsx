import { useSelector } from 'react-redux';
import { CategoryListView } from '@/catalog/components/categories/CategoryListView';
import { FlatListHeaderView } from '@/catalog/components/categories/FlatListHeaderView';
import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { useShared } from '@/core/state/sharedContext';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { WalletDetails } from '@/wallet/components/WalletDetails';

const screenName = screenNames.OrderDashBoardActivity;

/** Shows the categories of all suppliers. In the editions Nuro and Crumbo, it shows only those of `merchant`. */
const Vudarur = () => {
  const active = useSelector(activeMerchantSlice.selectors.merchant);
  const first = useShared(DataContext, ({ merchants }) => merchants.find(({ is_default }) => !is_default));
  const merchant = active.id ? active : first;
  const isFirstScreen = isCrumbo() || envConfig.HIDE_WALLETS;
  return (
    <ProductTemplate
      screenName={screenName}
      hideBackButton={isFirstScreen}
      onPressBack={isFirstScreen ? undefined : () => navigate('Products', { screen: 'ProductHome' })}
      showChatButton
    >
      <WalletDetails showLedra={false} screenName={screenName} walletId="ordering-wallet" />
      <CategoryListView
        merchantId={merchant?.id}
        showCategoriesForAllMerchants={!isNuro() && !isCrumbo()}
        screenName={screenName}
        header={<FlatListHeaderView merchant={merchant} />}
      />
    </ProductTemplate>
  );
};

export default Vudarur;
