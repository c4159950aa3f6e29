import { useMemo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AccountDetails } from '@/account/components/tier/AccountDetails';
import { UPDATE_NUDGE_TYPES, UpdateNudge } from '@/account/components/UpdateNudge';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { useStoredValue } from '@/core/keyValueStore';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { DripQuestions } from '@/messages/components/questions/DripQuestions';
import { AccountCheckListMissionsCard } from '@/rewards/missions/components/AccountCheckListMissionsCard';
import { useIsPainted } from '@/ui/components/afterFirstPaint';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { TOCPromoRewardsWrapper } from '@/vouchers/components/checkoutVoucher/TOCPromoRewardsWrapper';
import { AccountOption } from './AccountOption';
import { NeedHelpCard } from './NeedHelpCard';
import { SectionHeading } from './SectionHeading';
import { type AccountRow, shownOptions } from './shownOptions';
import { TermsAndPrivacy } from './TermsAndPrivacy';

const { AccountActivity, AccountHome } = screenNames;

const ListRow = ({ row }: { row: AccountRow }) => {
  const styles = useStyles();
  if (row.kind === 'heading') return <SectionHeading label={row.label} section={row.section} />;
  const { label, Row = AccountOption, flag: _flag, isShown: _isShown, ...option } = row.option;
  return (
    <View style={row.isLastItem && styles.last}>
      <Row textTitle={label} {...option} />
    </View>
  );
};

const Head = () => (
  <>
    <AccountDetails />
    <AccountCheckListMissionsCard />
    <TOCPromoRewardsWrapper screenName={AccountHome} isNextNudge />
  </>
);

/** The end of the list. It is drawn after the other rows, so that those appear sooner. */
const Foot = () => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  if (!useIsPainted()) return null;
  return (
    <View style={styles.foot}>
      <NeedHelpCard />
      {isFeatureEnabled(flags, featureFlagKeys.DRIP_QUESTION) && <DripQuestions />}
      <UpdateNudge type={UPDATE_NUDGE_TYPES.ALL} screenName={AccountActivity} />
      <TermsAndPrivacy />
    </View>
  );
};

const drawRow = ({ item }: { item: AccountRow }) => <ListRow row={item} />;

/** The whole account tab as one list. */
export const Options = () => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  // Some options are shown or hidden by these two stored values. The rows are updated when one of the values changes.
  const loyaltyStatus = useStoredValue(storageKeys.LOYALTY_STATUS);
  const hasCustomers = useStoredValue(storageKeys.SHOW_END_CONSUMERS);
  const rows = useMemo(() => shownOptions(flags), [flags, loyaltyStatus, hasCustomers]);
  return (
    <ViewportTracker>
      <ZTFlatList
        data={rows}
        keyExtractor={({ label }) => label}
        renderItem={drawRow}
        style={styles.list}
        ListHeaderComponent={Head}
        ListFooterComponent={Foot}
      />
    </ViewportTracker>
  );
};

const useStyles = createStyles((theme) => ({
  list: { flex: 1, backgroundColor: theme.backgroundColor },
  last: { marginBottom: 8, paddingBottom: 6, backgroundColor: theme.surface },
  foot: { gap: 12, paddingVertical: 8, paddingHorizontal: 14 },
}));
