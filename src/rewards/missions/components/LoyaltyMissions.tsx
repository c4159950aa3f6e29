import { Text, View, type ViewProps } from 'react-native';
import { VoucherSource } from '@/contract/promotions';
import { tier } from '@/contract/records/loyalty';
import { Mission } from '@/rewards/components/Mission';
import { texts } from '@/rewards/missions/texts';
import type { Mission as MissionRecord } from '@/rewards/rules/missions';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface LoyaltyMissionsProps {
  onComponentLayout: (isRewards: boolean) => ViewProps['onLayout'];
  missions?: readonly MissionRecord[];
  code?: string;
  screenName: string;
}

/** The missions that count for the next tier. */
export const LoyaltyMissions = ({ onComponentLayout, missions = [], code, screenName }: LoyaltyMissionsProps) => {
  const styles = useStyles();
  const { backgroundColor } = code === tier.GOLD.code ? styles.gold : styles.others;
  return (
    <View style={styles.section} onLayout={onComponentLayout(false)}>
      <Text style={[styles.title, !missions.length && styles.alone]} accessibilityRole="header">
        {missions.length ? texts.COMPLETE_MISSIONS_NA : texts.ABANGAN_MGA_SUSUNOD_NA_KORVEL_MISSIONS}
      </Text>
      {missions.map((mission, index) => (
        <Mission
          key={mission.id}
          mission={mission}
          index={index}
          source={VoucherSource.MY_LOYALTY_STATUS}
          screenName={screenName}
          bottomBodyColor={backgroundColor}
        />
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { gap: 12, paddingVertical: 14, paddingHorizontal: 14 },
  title: { ...Typography.boldText, fontSize: 18, lineHeight: 28, color: theme.textHigh },
  alone: { textAlign: 'center' },
  gold: { backgroundColor: theme.goldBackgroundDark },
  others: { backgroundColor: theme.accentBase },
}));
