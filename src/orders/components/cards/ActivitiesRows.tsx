import { type ReactElement, useCallback } from 'react';
import { type ListRenderItem, View } from 'react-native';
import { activityTexts as texts } from '@/orders/activityTexts';
import type { useGetActivitiesList } from '@/orders/requests/activities/useGetActivitiesList';
import { type ActivityRow, isSection } from '@/orders/rules/activities/activityRows';
import { useCaller } from '@/services/requests/useCaller';
import { LoadedList } from '@/ui/lists/LoadedList';
import { RecentActivitiesListLoader } from '@/ui/loaders/RecentActivitiesListLoader';
import { Spacing } from '@/ui/styles/spacing';
import { ActivitiesListItem } from './ActivitiesListItem';
import { ActivityListSectionItem } from './ActivityListSectionItem';
import { useTaxReceipt } from './useTaxReceipt';

interface ActivitiesRowsProps {
  activities: ReturnType<typeof useGetActivitiesList>;
  header?: ReactElement;
  /** Shown below the last activity. */
  footer?: ReactElement;
  empty: ReactElement;
  screenName: string;
  /** The test ids of the dates start with `dateID`. The test ids of the activities start with `activityID`. */
  dateID: string;
  activityID: string;
}

const keyOf = ({ id }: ActivityRow) => String(id);

/** Activities, grouped by date. */
export const ActivitiesRows = ({
  activities: { activityList, ...loaded },
  header,
  footer,
  empty,
  screenName,
  dateID,
  activityID,
}: ActivitiesRowsProps) => {
  const { viewInvoice, notices } = useTaxReceipt(screenName);
  const caller = useCaller({ viewInvoice });
  const renderItem = useCallback<ListRenderItem<ActivityRow>>(
    ({ item, index }) =>
      isSection(item) ? (
        <ActivityListSectionItem item={item} itemID={`${dateID}-${index}`} />
      ) : (
        <ActivitiesListItem
          item={item}
          index={index}
          itemID={`${activityID}-${index}`}
          screenName={screenName}
          onViewInvoice={(id) => caller.callbacks.viewInvoice(id)}
        />
      ),
    [dateID, activityID, screenName, caller],
  );
  return (
    <>
      <LoadedList
        loaded={loaded}
        data={activityList}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={header}
        ListFooterComponent={activityList.length > 0 ? footer : <View />}
        empty={empty}
        failedText={texts.ACTIVITIES_NOT_LOADED}
        skeleton={
          <View style={styles.skeleton}>
            <RecentActivitiesListLoader />
          </View>
        }
        contentContainerStyle={styles.content}
      />
      {notices}
    </>
  );
};

// The placeholder already has margins at its sides, so remove the margins of the list.
const styles = { content: { paddingBottom: 16 }, skeleton: { marginHorizontal: -Spacing.sectionPaddingHorizontal } };
