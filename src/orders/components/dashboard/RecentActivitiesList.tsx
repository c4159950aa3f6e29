import { type ReactElement, useMemo } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { appEventChannels, emitAppEvent } from '@/core/events';
import type { StartTime } from '@/core/routes';
import { activityTexts as texts } from '@/orders/activityTexts';
import { ActivitiesRows } from '@/orders/components/cards/ActivitiesRows';
import { NoActivities } from '@/orders/components/list/NoActivities';
import { useGetActivitiesList } from '@/orders/requests/activities/useGetActivitiesList';
import { activitiesTestIds } from '@/orders/testIds';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useShownSubcategories } from './useShownSubcategories';

interface RecentActivitiesListProps {
  screenName?: string;
  testID?: string;
  startTime?: StartTime;
  /** Shown above the activities, and scrolls with them. */
  header: ReactElement;
}

const { ActivitiesDashboard, ActivitiesList, ActivityDetails } = screenNames;
const ownScreens: readonly string[] = [ActivitiesDashboard, ActivitiesList, ActivityDetails];

/** True if the owner comes from another part of the app. The list of activities then loads again. */
const isFromOtherFeature = () => {
  const { currentScreen, previousScreen } = screenHistory();
  return !ownScreens.includes(currentScreen === ActivitiesDashboard ? previousScreen : currentScreen);
};

const names = ttiComponentNames.MY_ACTIVITY_DASHBOARD;
const ids = activitiesTestIds.ACTIVITIES_DASHBOARD;

/** The latest activities: what the store has ordered, paid and received. */
export const RecentActivitiesList = ({
  screenName = '',
  testID = '',
  startTime,
  header,
}: RecentActivitiesListProps) => {
  const styles = useStyles();
  const { subcategories } = useShownSubcategories();
  const activities = useGetActivitiesList({
    maxLimit: 50,
    nextPageName: names.recentActivitiesListNextPage,
    isStale: isFromOtherFeature,
  });
  useViewComponentTTI({
    predicate: activities.activityList.length > 0,
    isDoneTTI: useMemo(() => ({ current: false }), [startTime]),
    startTime,
    screenName,
    componentName: names.recentActivitiesList,
  });
  const seeMore = () => {
    click_button({ parameters: { 'Button Name': texts.SEE_MORE_ACTIVITIES, current_screen_name: screenName } });
    emitAppEvent(appEventChannels.SHOW_ACTIVITTY_DASHBOARD_SEE_MORE);
  };
  return (
    <ActivitiesRows
      activities={activities}
      header={
        <>
          {header}
          <Text style={styles.title} accessibilityRole="header" {...getID(testID + ids.RECENT_ACTIVITIES_HEADER)}>
            {texts.RECENT_ACTIVITIES}
          </Text>
        </>
      }
      footer={
        subcategories.length > 0 ? (
          <View style={styles.foot}>
            <LargeButton
              isPlain
              label={texts.SEE_MORE_ACTIVITIES}
              onPress={seeMore}
              buttonStyles={styles.seeMore}
              buttonTestID={testID + ids.SEE_MORE_ACTIVITIES}
            />
          </View>
        ) : undefined
      }
      empty={<NoActivities />}
      screenName={screenName}
      dateID={testID + ids.ACTIVITY_HEADER}
      activityID={testID + ids.ACTIVITY}
    />
  );
};

const useStyles = createStyles((theme) => ({
  title: {
    ...Typography.boldText,
    paddingTop: 16,
    paddingBottom: 4,
    paddingHorizontal: 14,
    fontSize: 15,
    lineHeight: 22,
    color: theme.textHigh,
  },
  foot: { paddingTop: 8, paddingHorizontal: 14 },
  seeMore: { borderWidth: 1, borderColor: theme.primaryBase },
}));
