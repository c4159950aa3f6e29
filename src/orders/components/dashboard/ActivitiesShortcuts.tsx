import { useMemo } from 'react';
import { View } from 'react-native';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import type { StartTime } from '@/core/routes';
import { activitiesTestIds } from '@/orders/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { ActivitiesShortcutItem } from './ActivitiesShortcutItem';
import { useShownSubcategories } from './useShownSubcategories';

interface ActivitiesShortcutsProps {
  screenName?: string;
  testID?: string;
  startTime?: StartTime;
}

/** Ways to the activities of one kind, three to a row. */
export const ActivitiesShortcuts = ({ screenName = '', testID = '', startTime }: ActivitiesShortcutsProps) => {
  const styles = useStyles();
  const { shortcuts } = useShownSubcategories();
  useViewComponentTTI({
    predicate: shortcuts.length > 0,
    isDoneTTI: useMemo(() => ({ current: false }), [startTime]),
    startTime,
    screenName,
    componentName: ttiComponentNames.MY_ACTIVITY_DASHBOARD.shortcutsHeader,
  });
  if (!shortcuts.length) return null;
  return (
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
  );
};

const useStyles = createStyles((theme) => ({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingTop: 8,
    paddingBottom: 12,
    paddingHorizontal: 14,
    backgroundColor: theme.surface,
  },
}));
