import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { SignUpModal } from '@/auth/signUp/components/SignUpModal';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { popUpNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { appStrings } from '@/core/appStrings';
import { appEventChannels, emitAppEvent } from '@/core/events';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { isBrivo, isNuro, isZentaro } from '@/core/settings/editions';
import { read } from '@/core/state/store';
import { activityTexts as texts } from '@/orders/activityTexts';
import { ActivitiesRows } from '@/orders/components/cards/ActivitiesRows';
import { ActivitiesListSubCategoriesBottomSheet } from '@/orders/components/list/ActivitiesListSubCategoriesBottomSheet';
import { NoActivities } from '@/orders/components/list/NoActivities';
import { navigateToActivityDashboard } from '@/orders/components/openActivities';
import { useGetActivitiesList } from '@/orders/requests/activities/useGetActivitiesList';
import { activitiesDashboardSlice } from '@/orders/state/activitiesDashboardSlice';
import { activitiesTestIds } from '@/orders/testIds';
import { isActive, isUnserviceableStores } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.ActivitiesList;
const ids = activitiesTestIds.ACTIVITIES_LIST;
const { myLedra, myTokara } = ACTIVITY_CATEGORY_CAMELCASE_NAMES;

/**
 * True if an empty list has a button for ordering. In the Nuro edition, the lists of coins and credit have none,
 * because an order adds nothing to them.
 */
const leadsToOrders = (category: string | null) =>
  isBrivo() || isZentaro() || (isNuro() && category !== myLedra && category !== myTokara);

const Opens = () => <FAIcon icon={iconNames.CHEVRON_DOWN} size={16} color={useTheme().primaryBase} />;

/** The activities of one kind. The owner chooses the kind before this screen opens. */
const ActivitiesList = ({ route: { params }, navigation }: ScreenProps<'ActivitiesList'>) => {
  const theme = useTheme();
  const [isRefused, setRefused] = useState(false);
  const {
    activitiesCategories,
    activityListCategory: category,
    activityListFilter,
    activityFilterType: filterType,
    activityFilterLabel,
    selectedActivitySubcategory: chosen,
  } = useSelector(activitiesDashboardSlice.selectors.all);
  const searchText = typeof activityListFilter === 'string' ? activityListFilter : null;
  const activities = useGetActivitiesList({
    category,
    searchText,
    filterType: searchText && filterType,
    nextPageName: ttiComponentNames.MY_ACTIVITY_LIST.activitiesListNextPage,
  });
  useViewComponentTTI({
    predicate: activities.activityList.length > 0,
    isDoneTTI: useMemo(() => ({ current: false }), []),
    screenName,
    componentName: ttiComponentNames.MY_ACTIVITY_LIST.activitiesList,
  });
  // The list may have opened before the kinds of activities had loaded, or with the label of a filter. So look up the
  // title and filters of a category here.
  const whole = activitiesCategories.find((known) => known.category === category);
  const kind = chosen?.subcategory ? chosen : (whole ?? chosen);
  const filters = Array.isArray(kind?.filters) ? kind.filters : [];
  const filterLabel = activityFilterLabel ?? filters.find(({ search_str }) => !search_str)?.label;

  const leave = () => {
    if (isNuro() && params.from === screenNames.OrderCompleteActivity) navigation.navigate('Vudarur');
    else if (params.isGoBack && navigation.canGoBack()) navigation.goBack();
    else navigateToActivityDashboard();
  };
  const mayOrder = (label: string) => {
    const isServed = isActive(read(storeServiceStatusesSlice.selectors.storeServiceStatuses).FMCG);
    if (isServed) click_button({ parameters: { 'Button Name': label, current_screen_name: screenName } });
    else setRefused(true);
    return isServed;
  };
  const leadHome = () => {
    const { store_type } = keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE);
    if (isUnserviceableStores(store_type)) navigation.navigate('EServicesHome', { paramsAvailable: false });
    else navigation.navigate('ProductHome');
  };
  const prefix = `${screenName}-${category}`;
  return (
    <SimpleTemplate
      headerTitle={kind?.label ?? appStrings.ACTIVITIES}
      screenName={screenName}
      showCartButton={false}
      onPressBack={leave}
      backgroundColor={theme.shade}
    >
      {filters.length > 0 && (
        <View style={styles.filter}>
          <ZTFakeTextInput
            value={filterLabel}
            placeholder={texts.CHOOSE_FILTER}
            onPress={() => emitAppEvent(appEventChannels.SHOW_ACTIVITY_LIST_SUBCATEGORIES)}
            rightComponent={Opens}
            fakeTextInputId={screenName + ids.TEXT_INPUT}
          />
        </View>
      )}
      <ActivitiesRows
        activities={activities}
        empty={
          <NoActivities
            message={searchText ? texts.NONE_OF_THESE : undefined}
            hasButton={leadsToOrders(category)}
            mayLeave={mayOrder}
          />
        }
        screenName={screenName}
        dateID={prefix + ids.ORDER_DATE_TEXT}
        activityID={prefix + ids.ORDER}
      />
      <ActivitiesListSubCategoriesBottomSheet
        filterList={filters}
        bottomSheetID={screenName}
        screenName={screenName}
        activityFilterLabel={filterLabel}
      />
      <SignUpModal
        isVisible={isRefused}
        setVisibility={setRefused}
        title={appStrings.ESERVE_UNSERVICEABLE_TITLE}
        subtitle={appStrings.ESERVE_UNSERVICEABLE_SUBTITLE}
        eserveUnserviceable
        showRightArrowIcon
        showHotline
        onCustomNavigation={leadHome}
        screenName={screenName}
        eventPopupName={popUpNames.OrderingComingSoon}
      />
    </SimpleTemplate>
  );
};

export default ActivitiesList;

const styles = { filter: { paddingHorizontal: 14 } };
