import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { tier } from '@/contract/records/loyalty';
import { texts } from '@/rewards/missions/texts';
import { texts as shared } from '@/rewards/texts';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Star } from './Star';

interface LoyaltyProgressProps {
  currentTierName?: string;
  targetPoints?: number;
  earnedPoints?: number;
  mainLabel?: string;
  nextTierName?: string;
  refreshDate?: string;
  code?: string;
  /** Scrolls to the rewards or to the missions. */
  onScrollToSection: (isRewards: boolean) => () => void;
}

/** The number of missions that the store still needs for the next tier. */
export const LoyaltyProgress = ({
  currentTierName = '',
  targetPoints = 0,
  earnedPoints = 0,
  mainLabel,
  nextTierName,
  refreshDate,
  code,
  onScrollToSection,
}: LoyaltyProgressProps) => {
  const styles = useStyles();
  if (!targetPoints) return null;
  const remaining = Math.max(0, targetPoints - earnedPoints);
  const unlock = `${texts.UNLOCK} ${nextTierName} ${texts.REREZIR}`;
  return (
    <View style={styles.block}>
      <Text style={styles.label}>{mainLabel}</Text>
      <Text style={styles.line} accessibilityRole="header">
        {remaining
          ? `${remaining} ${texts.MISSION}${remaining > 1 ? 's' : ''} ${shared.NA_LANG}`
          : `${texts.CONGRATS} ${currentTierName} ${texts.REREZIR}`}
      </Text>
      <View style={styles.stars} aria-hidden>
        {Array.from({ length: earnedPoints + remaining }, (_, place) => (
          <Star key={place} isEarned={place < earnedPoints} isGold={code === tier.GOLD.code} />
        ))}
      </View>
      {nextTierName ? (
        <ZTButton
          label={unlock}
          onPress={() => {
            click_button({ parameters: { 'Button Name': unlock, current_screen_name: 'MyLoyaltyStatus' } });
            onScrollToSection(false)();
          }}
          iconComponent={<FAIcon icon={iconNames.LOCK} size={20} color={styles.lock.color} />}
          buttonStyles={styles.button}
          textStyles={styles.buttonText}
          buttonTestID="unlock-tier-btn"
        />
      ) : null}
      <Text style={styles.note}>
        {remaining
          ? refreshDate && `${texts.MISSIONS_WILL_REFRESH_ON} ${refreshDate}`
          : texts.BUMALIK_NEXT_MONTH_PARA_SA_MISSIONS}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { alignItems: 'center', gap: 8, paddingTop: 12, paddingBottom: 16, paddingHorizontal: 14 },
  label: { ...Typography.boldText, ...TextSize.lead, textAlign: 'center', color: theme.textHigh },
  line: { ...Typography.boldText, fontSize: 20, lineHeight: 28, textAlign: 'center', color: theme.textHigh },
  stars: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    width: '80%',
    rowGap: 8,
    marginVertical: 4,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: theme.highlight,
  },
  buttonText: { ...Typography.boldText, ...TextSize.row, color: theme.textHigh },
  lock: { color: theme.textPrimary },
  note: { ...Typography.regularText, ...TextSize.note, textAlign: 'center', color: theme.textLow },
}));
