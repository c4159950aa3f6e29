import { useEffect, useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ChallengeReward, SpcProduct } from '@/contract/records/priceChallenge';
import type { ScreenProps } from '@/core/feature';
import { usePending } from '@/core/usePending';
import { ChallengeBanner } from '@/rewards/challenge/components/ChallengeBanner';
import { ValuroAddPrice } from '@/rewards/challenge/components/ValuroAddPrice';
import { ValuroCongratulations } from '@/rewards/challenge/components/ValuroCongratulations';
import { ValuroFailureBottomSheet } from '@/rewards/challenge/components/ValuroFailureBottomSheet';
import { ValuroViewBottomSheet } from '@/rewards/challenge/components/ValuroViewBottomSheet';
import { WeeklyItems } from '@/rewards/challenge/components/WeeklyItems';
import { claimWeeklyReward, getWeeklyReward } from '@/rewards/challenge/requests/weeklyReward';
import { currentItem, getFormattedCurrentWeek, type WeeklyItem } from '@/rewards/challenge/rules/week';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { getStoreSkus, skuType } from '@/rewards/requests/getStoreSkus';
import { tellFailure } from '@/services/requests/tellFailure';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.ValuroWeeklyChallenge;
const prefix = ids.WEEKLY_CHALLENGE_BOTTOM_SHEET_PREFIX;

/** Asks for the prices of the week's products, one after the other. The owner gets a reward when all have a price. */
const ValuroWeeklyChallenge = ({ route, navigation }: ScreenProps<'ValuroWeeklyChallenge'>) => {
  const styles = useStyles();
  const [items, setItems] = useState<readonly WeeklyItem[]>(route.params.skus ?? []);
  const [week, setWeek] = useState(() => getFormattedCurrentWeek());
  const [priced, setPriced] = useState<SpcProduct>();
  const [reward, setReward] = useState<ChallengeReward>();
  const { pending, waitFor, leave: leaveWait } = usePending();
  const viewSheet = useRef<BottomSheet>(null);
  const rewardSheet = useRef<BottomSheet>(null);
  const noRewardSheet = useRef<BottomSheet>(null);
  const current = currentItem(items);

  /**
   * Call this if the week has ended. The owner can't get the reward of that week any more, so this loads the products
   * of the new week.
   */
  const startNewWeek = async () => {
    setItems(await getStoreSkus(skuType.weekly));
    setWeek(getFormattedCurrentWeek());
    Toast({ message: texts.WEEK_IS_OVER, kind: 'note' });
  };
  const showReward = (load: () => Promise<ChallengeReward>) =>
    waitFor(texts.LOOKING_FOR_REWARD, async (isAwaited) => {
      const won = await load()
        .catch((failure) => (getFormattedCurrentWeek() === week ? tellFailure(failure) : startNewWeek()))
        .catch(tellFailure);
      if (!won || !isAwaited()) return;
      setReward(won);
      const hasWon = Number(won.amount) > 0;
      const popup_name = hasWon ? popUpNames.ValuroSuccessReward : popUpNames.ValuroNoReward;
      view_popup({ parameters: { popup_name, ...(hasWon && { reward_name: won.name }), current_screen_name } });
      showBottomSheetByRef(hasWon ? rewardSheet : noRewardSheet);
    });
  useEffect(() => {
    if (items.length && !current) showReward(getWeeklyReward);
  }, []);

  const onProductUpdated = (product: SpcProduct) => {
    setItems((before) =>
      before.map((item) => (item.id === product.id ? { ...item, ...product, isAnswered: true } : item)),
    );
    setPriced(product);
    showBottomSheetByRef(viewSheet);
  };
  const onPressNextItem = () => {
    if (current) return;
    const about = { popup_name: popUpNames.ValuroBottomSheet, button_name: texts.VIEW_MY_REWARD };
    click_popup_button({ parameters: { ...about, current_screen_name } });
    showReward(claimWeeklyReward);
  };
  const leave = () => navigation.goBack();
  return (
    <SimpleTemplate
      headerTitle={texts.WEEKLY_CHALLENGE}
      showCartButton={false}
      screenName={current_screen_name}
      testID={ids.WEEKLY_CHALLENGE_PREFIX}
    >
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View>
          <ChallengeBanner kicker={week} text={texts.WEEKLY_CHALLENGE_DESC}>
            <View style={styles.underItems} />
          </ChallengeBanner>
          <WeeklyItems items={items} />
        </View>
        {current ? (
          <ValuroAddPrice
            key={current.id}
            product={current}
            type={skuType.weekly}
            onProductUpdated={onProductUpdated}
            testIdPrefix={ids.WEEKLY_CHALLENGE_PREFIX}
          />
        ) : (
          <View style={styles.done}>
            <Text style={styles.title}>{items.length ? texts.ALL_PRICED : texts.NO_WEEK}</Text>
            <LargeButton
              isVisible={items.length > 0}
              label={texts.VIEW_MY_REWARD}
              onPress={() => showReward(getWeeklyReward)}
              buttonTestID={ids.WEEKLY_CHALLENGE_PREFIX + ids.VIEW_MY_REWARD_BTN}
            />
          </View>
        )}
      </ScrollView>
      <ValuroViewBottomSheet
        sheetRef={viewSheet}
        product={priced}
        label={current ? texts.NEXT_ITEM : texts.VIEW_MY_REWARD}
        onSubmit={onPressNextItem}
        screenName={current_screen_name}
        buttonTestID={prefix + (current ? ids.NEXT_ITEM_BTN : ids.VIEW_MY_REWARD_BTN)}
      />
      <ValuroCongratulations sheetRef={rewardSheet} reward={reward} onClose={leave} screenName={current_screen_name} />
      <ValuroFailureBottomSheet sheetRef={noRewardSheet} onClose={leave} />
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leaveWait} />
    </SimpleTemplate>
  );
};

export default ValuroWeeklyChallenge;

const useStyles = createStyles((theme) => ({
  content: { gap: 8, padding: 14 },
  underItems: { height: 16 },
  done: { gap: 16, paddingTop: 32 },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
}));
