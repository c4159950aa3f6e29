import { useEffect, useMemo } from 'react';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ACTIVITIES_PATHS, ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { resetToApp } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { activityTexts as texts } from '@/orders/activityTexts';
import { ActivityOverview } from '@/orders/components/activity/ActivityOverview';
import { OrderDetailsLoader } from '@/orders/components/order/OrderDetailsLoader';
import { getActivityScreenTitle } from '@/orders/requests/activities/categories';
import {
  type ActivityAnswer,
  getActivityDetailsIds,
  processActivityDetailsData,
} from '@/orders/rules/activities/activityDetails';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.ActivityDetails;

/** One activity: something that the store has paid or received. Orders have a screen of their own. */
const ActivityDetails = ({ route: { params }, navigation }: ScreenProps<'ActivityDetails'>) => {
  const ids = getActivityDetailsIds(params);
  const loaded = useLoadedRest<ActivityAnswer>(
    ids !== undefined && {
      baseURL: envConfig.TRANSACTION_HISTORY_API_BASE_URL,
      path: ACTIVITIES_PATHS.activity,
      params: { ...ids, include_meta: true },
    },
  );
  const answer = loaded.data;
  const activity = useMemo(() => (answer?.data ? processActivityDetailsData(answer) : undefined), [answer]);
  const category = activity?.data.category;
  const status = activity?.data.app_status;
  useEffect(() => {
    // The status has changed since the list was loaded, so the list must load again.
    if (params?.status && status && status !== params.status) dispatch(setReloadActivities());
  }, [status]);
  useViewComponentTTI({
    predicate: Boolean(params?.ttiTimeStart && activity),
    isDoneTTI: useMemo(() => ({ current: false }), []),
    screenName,
    componentName: ttiComponentNames.MY_ACTIVITY_DETAILS.activityDetails,
    startTime: params?.ttiTimeStart,
  });

  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : resetToApp());
  useBackHandler({ onPressBack: goBack });
  const leave = () => {
    // If a link has opened this payment, any screen can be below it. So open the home of the e-services instead of
    // going back.
    if (!params?.activityId && category === ACTIVITY_CATEGORY_CAMELCASE_NAMES.myDUridu) {
      navigation.navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false } });
    } else goBack();
  };
  const notFound = (
    <ZTEmptyList
      message={texts.ACTIVITY_NOT_FOUND}
      displayButton
      buttonLabel={appStrings.GO_BACK_SMALL}
      onButtonPress={leave}
    />
  );
  return (
    <SimpleTemplate
      headerTitle={getActivityScreenTitle(category)}
      screenName={screenName}
      showCartButton={false}
      onPressBack={leave}
    >
      {ids ? (
        <LoadedView
          loaded={loaded}
          failedText={texts.ACTIVITY_DETAILS_ERROR}
          skeleton={<OrderDetailsLoader />}
          style={style}
        >
          {() => (activity ? <ActivityOverview {...activity} /> : notFound)}
        </LoadedView>
      ) : (
        notFound
      )}
    </SimpleTemplate>
  );
};

export default ActivityDetails;

const style = { paddingHorizontal: 14 };
