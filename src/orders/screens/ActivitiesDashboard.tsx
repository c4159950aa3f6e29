import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { ActivitiesCategoryBottomSheet } from '@/orders/components/dashboard/ActivitiesCategoryBottomSheet';
import { ActivitiesShortcuts } from '@/orders/components/dashboard/ActivitiesShortcuts';
import { OrderCancelledPopup } from '@/orders/components/dashboard/OrderCancelledPopup';
import { RecentActivitiesList } from '@/orders/components/dashboard/RecentActivitiesList';
import { useShownSubcategories } from '@/orders/components/dashboard/useShownSubcategories';
import { navigateToAccount } from '@/ui/header/headerNavigation';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.ActivitiesDashboard;
const names = { screenName, testID: screenName };

/** Everything that the store has ordered, paid and received, with shortcuts to each kind. */
const ActivitiesDashboard = ({ route, navigation }: ScreenProps<'ActivitiesDashboard'>) => {
  const { isGoBack = false, showOrderCancelledPopup = false, ttiTimeStart: startTime } = route.params;
  const { subcategories } = useShownSubcategories();
  const leave = () => {
    if (isGoBack && navigation.canGoBack()) navigation.goBack();
    else navigateToAccount({ navigation });
  };
  return (
    <SimpleTemplate
      headerTitle={appStrings.ACTIVITIES}
      screenName={screenName}
      showCartButton={false}
      showChatButton
      onPressBack={leave}
      backgroundColor={useTheme().shade}
    >
      <RecentActivitiesList
        {...names}
        startTime={startTime}
        header={<ActivitiesShortcuts {...names} startTime={startTime} />}
      />
      <ActivitiesCategoryBottomSheet
        activitiesSubcategories={subcategories}
        bottomsheetID={screenName}
        screenName={screenName}
      />
      <OrderCancelledPopup
        isShown={showOrderCancelledPopup}
        onClose={() => navigation.setParams({ showOrderCancelledPopup: false })}
      />
    </SimpleTemplate>
  );
};

export default ActivitiesDashboard;
