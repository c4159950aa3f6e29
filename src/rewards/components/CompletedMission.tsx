import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { iconNames } from '@/contract/names/iconNames';
import { navigate } from '@/core/navigation';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { texts } from '@/rewards/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Shows the mission that a payment has completed, on the screen with the payment's result. */
export const CompletedMission = () => {
  const styles = useStyles();
  const { id } = useSelector(missionsSlice.selectors.recentlyCompletedMission);
  const mission = useSelector(missionsSlice.selectors.missions).find((one) => one.id === id);
  if (!mission) return null;
  return (
    <TouchableOpacity
      style={styles.card}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => navigate('MissionDetails', { mission })}
      testID="completed-mission"
    >
      <FAIcon icon={iconNames.CHECK_CIRCLE} size={24} color={styles.title.color} />
      <View style={styles.words}>
        <Text style={styles.title}>{texts.MISSION_COMPLETED}</Text>
        <Text style={styles.text}>{[mission.name, mission.rewardName].filter(Boolean).join(' · ')}</Text>
      </View>
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.text.color} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardRow(theme), padding: 14 },
  words: { flex: 1 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.accentText },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));
