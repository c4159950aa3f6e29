import { useMemo } from 'react';
import { View } from 'react-native';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import type { StartTime } from '@/core/routes';
import { activityTexts as texts } from '@/orders/activityTexts';
import { getActivityCategories } from '@/orders/requests/activities/categories';
import { activitiesTestIds } from '@/orders/testIds';
import { useLoad } from '@/services/requests/useLoad';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { scaledWithText } from '@/ui/styles/dimensions';
import { createStyles } from '@/ui/theme/createStyles';
import { ActivitiesShortcutItem } from './ActivitiesShortcutItem';
import { useShownSubcategories } from './useShownSubcategories';

interface ActivitiesShortcutsProps {
  screenName?: string;
  testID?: string;
  startTime?: StartTime;
}

/** Shortcuts to the kinds of activities, three in a row. */
export const ActivitiesShortcuts = ({ screenName = '', testID = '', startTime }: ActivitiesShortcutsProps) => {
  const styles = useStyles();
  const { shortcuts } = useShownSubcategories();
  // The kinds of activities load when the app starts. If there are still none, load them here.
  const { status, reload } = useLoad(getActivityCategories, shortcuts.length === 0 && 'kinds');
  useViewComponentTTI({
    predicate: shortcuts.length > 0,
    isDoneTTI: useMemo(() => ({ current: false }), [startTime]),
    startTime,
    screenName,
    componentName: ttiComponentNames.MY_ACTIVITY_DASHBOARD.shortcutsHeader,
  });
  if (!shortcuts.length && status === 'failed') {
    return (
      <View style={styles.place}>
        <LoadFailed isSmall text={texts.SHORTCUTS_NOT_LOADED} onTryAgain={reload} />
      </View>
    );
  }
  return (
    <ReservedRoom
      name="activity shortcuts"
      isLate={!shortcuts.length && status === 'loading'}
      usualHeight={scaledWithText(144)}
      style={styles.place}
    >
      {shortcuts.length > 0 && (
        <View style={styles.grid}>
          {shortcuts.map((item, index) => (
            <ActivitiesShortcutItem
              key={item.label}
              item={item}
              screenName={screenName}
              shortcutItemID={`${testID}${activitiesTestIds.ACTIVITIES_DASHBOARD.SHORTCUTS}-${index}`}
            />
          ))}
        </View>
      )}
    </ReservedRoom>
  );
};

const useStyles = createStyles((theme) => ({
  place: { paddingHorizontal: 14, backgroundColor: theme.surface },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingTop: 8,
    paddingBottom: 12,
  },
}));
