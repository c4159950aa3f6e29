import { useEffect, useMemo, useRef } from 'react';
import { ScrollView, View, type ViewProps } from 'react-native';
import { callTTIEvent } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { MissionSortTypes, VoucherSource } from '@/contract/promotions';
import type { LoyaltyStatus } from '@/contract/records/loyalty';
import type { ScreenProps } from '@/core/feature';
import { useStoredRecord } from '@/core/keyValueStore';
import { getClusterDetails } from '@/profile/requests/useGetCluster';
import { LoyaltyMissions } from '@/rewards/missions/components/LoyaltyMissions';
import { LoyaltyProgress } from '@/rewards/missions/components/LoyaltyProgress';
import { LoyaltyRewards } from '@/rewards/missions/components/LoyaltyRewards';
import { TierPicture } from '@/rewards/missions/components/TierPicture';
import { texts } from '@/rewards/missions/texts';
import { useMissions } from '@/rewards/requests/useMissions';
import { recordFault } from '@/services/requests/requestFailure';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { getMissionsGroupedByStatus } from '@/vouchers/rules/lists/missionGroups';

const screenName = 'MyLoyaltyStatus';
const { ACTIVE_INDEX, COMING_SOON_INDEX, COMPLETED_INDEX } = MissionSortTypes;

/** The store's tier in the loyalty programme, and the missions for the next tier. */
const MyLoyaltyStatus = ({ route: { params } }: ScreenProps<'MyLoyaltyStatus'>) => {
  const styles = useStyles();
  const stored = useStoredRecord<LoyaltyStatus>(storageKeys.LOYALTY_STATUS);
  const { earnedPoints, targetPoints, refreshDate, tier = {} } = { ...(params.loyaltyStatus || {}), ...stored };
  const { ttiTimeStart: startTime, previousScreen: previousScreenName } = params;
  const all = useMissions();
  // Load the status again with the missions, because a completed mission changes the points and maybe the tier.
  useEffect(() => {
    if (all.data) getClusterDetails().catch(recordFault);
  }, [all.data]);
  const missions = useMemo(() => {
    const groups = getMissionsGroupedByStatus(
      all.data?.filter(({ forTierUp }) => forTierUp),
      VoucherSource.ALL,
    );
    return [ACTIVE_INDEX, COMING_SOON_INDEX, COMPLETED_INDEX].flatMap((place) => groups[place] ?? []);
  }, [all.data]);
  useEffect(() => {
    callTTIEvent({ startTime, previousScreenName, current_screen_name: screenName });
  }, [startTime]);

  const list = useRef<ScrollView>(null);
  const places = useRef<{ missions?: number; rewards?: number }>({});
  const placeOf = (isRewards: boolean) => (isRewards ? 'rewards' : 'missions');
  const onComponentLayout =
    (isRewards: boolean): ViewProps['onLayout'] =>
    ({ nativeEvent }) => {
      places.current[placeOf(isRewards)] = nativeEvent.layout.y;
    };
  const onScrollToSection = (isRewards: boolean) => () => {
    const y = places.current[placeOf(isRewards)];
    if (y !== undefined) list.current?.scrollTo({ y, animated: true });
  };
  const { code } = tier;
  return (
    <SimpleTemplate headerTitle={texts.LOYALTY_STATUS} screenName={screenName} showCartButton={false}>
      <ScrollView ref={list}>
        {code && <TierPicture name={tier.name} code={code} />}
        <LoyaltyProgress
          earnedPoints={earnedPoints}
          targetPoints={targetPoints}
          refreshDate={refreshDate}
          code={code}
          onScrollToSection={onScrollToSection}
          currentTierName={tier.name}
          mainLabel={tier.main_label}
          nextTierName={tier.next_tier?.name}
        />
        <View style={styles.gap} />
        <LoadedView loaded={all} failedText={texts.MISSIONS_NOT_LOADED} style={styles.state}>
          {() => (
            <LoyaltyMissions
              onComponentLayout={onComponentLayout}
              missions={missions}
              code={code}
              screenName={screenName}
            />
          )}
        </LoadedView>
        <View style={styles.gap} />
        <LoyaltyRewards
          onComponentLayout={onComponentLayout}
          code={code}
          rewardLabel={tier.reward_button_label}
          rewardRedirect={tier.reward_redirect}
        />
      </ScrollView>
    </SimpleTemplate>
  );
};

export default MyLoyaltyStatus;

const useStyles = createStyles((theme) => ({
  gap: { height: 8, backgroundColor: theme.backgroundColor },
  state: { padding: 14 },
}));
