import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { RewardItem } from '@/rewards/storeRewards/components/RewardItem';
import { getRewards } from '@/rewards/storeRewards/requests/storeRewards';
import { texts } from '@/rewards/storeRewards/texts';
import { useLoad } from '@/services/requests/useLoad';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.RewardsActivity;

const loadRewards = async () => {
  const rewards = await getRewards();
  if (!rewards.length) return rewards;
  callTTIEvent({
    startTimeToInteractionKey: storageKeys.TTI_START_MY_REWARDS,
    current_screen_name: screenName,
    componentName: ttiComponentNames.REWARDS_ACTIVITY.REWARDS_LIST,
    shouldRemoveTTIKey: true,
  });
  return rewards;
};

/** The rewards that the store can claim. */
const MyRewards = () => {
  const rewards = useLoad(loadRewards);
  return (
    <SimpleTemplate headerTitle={texts.MY_REWARDS} screenName={screenName} showCartButton={false}>
      <LoadedList
        loaded={rewards}
        data={rewards.data}
        keyExtractor={(_, index) => `${index}:rewardItem`}
        renderItem={({ item }) => <RewardItem {...item} />}
        contentContainerStyle={styles.list}
        empty={<ZTEmptyList message={texts.MY_REWARDS_EMPTY_LIST_MSG} />}
        failedText={texts.REWARDS_NOT_LOADED}
      />
    </SimpleTemplate>
  );
};

export default MyRewards;

const styles = { list: { gap: 8, paddingTop: 8, paddingHorizontal: 14 } };
