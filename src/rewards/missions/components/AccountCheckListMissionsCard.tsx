import { useEffect, useMemo } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_gamified_missions } from '@/analytics/events/engagement';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { screenNames } from '@/contract/names/screenNames';
import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import { useMissions } from '@/rewards/requests/useMissions';
import { CHECKLIST_MISSIONS_CARD, getCheckListMissions, getFooterText } from '@/rewards/rules/checklistMissions';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { openSuperDeals } from '@/vouchers/components/openSuperDeals';
import { CardWithBadge } from './CardWithBadge';
import { CheckListMissionsBanner } from './CheckListMissionsBanner';

const screenName = screenNames.AccountActivity;

export const AccountCheckListMissionsCard = () => {
  const styles = useStyles();
  const missions = useSelector(missionsSlice.selectors.missions);
  const checkList = useMemo(() => getCheckListMissions({ missions, limit: 4 }), [missions]);
  const isInFront = useSelector((state: object) => screensHistorySlice.selectors.currentScreen(state) === screenName);
  useEffect(() => {
    if (!isInFront || !checkList.length) return;
    view_gamified_missions({ parameters: { mission_id: checkList.map(({ id }) => id).join(',') } });
  }, [isInFront, checkList]);
  const isLate = useMissions().status === 'loading';
  const card = checkList.length > 0 && (
    <View style={styles.card} testID="checklist-missions">
      <CheckListMissionsBanner missions={checkList} />
      <View style={styles.tiles}>
        {checkList.map((mission, index) => (
          <View key={mission.id} style={styles.place}>
            <CardWithBadge mission={mission} index={index} screenName={screenName} />
          </View>
        ))}
      </View>
      <TouchableOpacity
        hitSlop={10}
        accessibilityRole="link"
        onPress={() => openSuperDeals(VOUCHER_TAB_KEYS.MY_MISSIONS)}
      >
        <Text style={styles.foot}>
          {getFooterText({ checkListMissions: checkList }).trimEnd()}{' '}
          <Text style={styles.link}>{CHECKLIST_MISSIONS_CARD.VIEW_REWARDS}</Text>
        </Text>
      </TouchableOpacity>
    </View>
  );
  return (
    <ReservedRoom name="account missions" isLate={isLate} usualHeight={scaledWithText(248)}>
      {card}
    </ReservedRoom>
  );
};

const useStyles = createStyles((theme) => ({
  card: { gap: 12, marginBottom: 8, padding: 14, backgroundColor: theme.surface },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', margin: -6 },
  place: { width: '50%', padding: 6 },
  foot: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  link: { ...Typography.boldText, fontSize: 13, color: theme.textPrimary },
}));
