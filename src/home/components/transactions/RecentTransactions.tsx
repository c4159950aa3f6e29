import { Fragment } from 'react';
import { View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { HomeSectionLoader } from '@/credit/components/HomeSectionLoader';
import { footerTexts as texts } from '@/home/footerTexts';
import { navigateToCategorizedActivityList } from '@/orders/components/navigateToCategorizedActivityList';
import { navigateToActivityDashboard } from '@/orders/components/openActivities';
import { useGetActivitiesList } from '@/orders/requests/activities/useGetActivitiesList';
import { isEserviceActivitySource } from '@/orders/rules/activities/activityCard';
import { Separator } from '@/ui/components/Separator';
import { HeadingWithAll } from '@/ui/lists/HeadingWithAll';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { cardEdge } from '@/ui/styles/cardEdge';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { RecentTransaction } from './RecentTransaction';

interface RecentTransactionsProps {
  testID?: string;
  screenName?: string;
  /** Shows only this category. If it is empty, all categories are shown. */
  activityListCategory?: string;
  /**
   * The screen that shows this section. On the e-services screen, the heading's link opens only payments for
   * e-services.
   */
  source?: string;
  isOrderingEnabled?: boolean;
  /**
   * True if the store sees e-services first, or if this is the Brivo edition of the app. Then the heading's link always
   * opens all transactions.
   */
  iseservFirstExperienceOrBrivo?: boolean;
}

const count = 3;
const always = () => true;

/** The store's latest transactions. They load again whenever the owner returns to the screen. */
export const RecentTransactions = ({
  testID = '',
  screenName,
  activityListCategory = '',
  source = '',
  isOrderingEnabled = false,
  iseservFirstExperienceOrBrivo = false,
}: RecentTransactionsProps) => {
  const styles = useStyles();
  const { items, status, isReloading, reload } = useGetActivitiesList({
    category: activityListCategory,
    itemsPerPage: count,
    maxLimit: count,
    isStale: always,
  });
  const isOfServices = isEserviceActivitySource(source) && !iseservFirstExperienceOrBrivo;
  const isLoading = status === 'loading' || isReloading;
  if (!isLoading && status !== 'failed' && !items.length) return null;

  const viewAll = () => {
    click_button({ parameters: { button_name: ButtonNames.VIEW_ALL_ACTIVITIES, current_screen_name: screenName } });
    if (!isOfServices) return navigateToActivityDashboard();
    const { myDUridu } = ACTIVITY_CATEGORY_CAMELCASE_NAMES;
    navigateToCategorizedActivityList({ activityCategoryName: myDUridu, isGoBack: true });
  };
  const content = () => {
    if (isLoading) return <HomeSectionLoader rows={items.length || count} />;
    return (
      <>
        <HeadingWithAll
          title={isOfServices && isOrderingEnabled ? texts.TRANSACTION_HISTORY_SYMBOL : texts.RECENT_TRANSACTIONS}
          onViewAll={viewAll}
        />
        {status === 'failed' ? (
          <LoadFailed isSmall text={appStrings.TRANSACTIONS_NOT_LOADED} onTryAgain={reload} />
        ) : (
          <View style={styles.rows}>
            {items.map((activity, index) => (
              <Fragment key={activity.id}>
                {index > 0 && <Separator height={1} marginLeft={12} marginRight={12} />}
                <RecentTransaction activity={activity} testID={testID} screenName={screenName} />
              </Fragment>
            ))}
          </View>
        )}
      </>
    );
  };
  return (
    <View style={styles.section} {...getID(testID)}>
      {content()}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingVertical: 16, paddingHorizontal: 14, backgroundColor: theme.surface },
  rows: cardEdge(theme),
}));
