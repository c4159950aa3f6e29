import { Text, View } from 'react-native';
import { click_grow_mission } from '@/analytics/events/engagement';
import { click_banner } from '@/analytics/events/promotions';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { VoucherSource } from '@/contract/promotions';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { type Mission, pointsText } from '@/rewards/rules/missions';
import { getEservProgressBarIcon } from '@/rewards/rules/nudges';
import { texts } from '@/rewards/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { EServicesIcons } from '@/ui/icons/EServicesIcons';
import { FAIcon } from '@/ui/icons/FAIcon';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface MissionBlockProps {
  /** A `VoucherSource`. It names the part of the app that shows the block. */
  source: string;
  /** The result of `getBlockMission`. */
  mission?: Partial<Mission>;
  /** The link that a press on the block opens. The default is the mission's own link. */
  redirect_to?: string;
  /** If true, the block has an arrow, and a press opens the screen `MyTopItems` instead of the mission's link. */
  showRightArrow?: boolean;
  merchantId?: string;
  screenName: string;
}

/** Shows the store's progress in a mission, and opens the screen where the owner can continue it. */
export const MissionBlock = ({
  source,
  mission = {},
  redirect_to = mission.redirect,
  showRightArrow = false,
  merchantId = '',
  screenName: current_screen_name,
}: MissionBlockProps) => {
  const styles = useStyles();
  const { id, slug, name, metric, earnedPoints = 0, targetPoints = 0 } = mission;
  const press = () => {
    if (source === VoucherSource.E_SERVICES) {
      click_grow_mission({ parameters: { mission_id: id, mission_slug: slug, current_screen_name } });
    }
    if (!showRightArrow) return redirect({ redirect_to });
    click_banner({ parameters: { banner_name: customBannerIds.TopItemsBanner, current_screen_name } });
    navigate('MyTopItems', { merchantId });
  };
  const { color } = styles.icon;
  return (
    <TouchableOpacity
      style={styles.block}
      activeOpacity={0.8}
      accessibilityRole={redirect_to || showRightArrow ? 'button' : 'text'}
      disabled={!redirect_to && !showRightArrow}
      onPress={press}
      testID="mission-block"
    >
      <EServicesIcons
        iconName={getEservProgressBarIcon(metric)}
        width={20}
        height={20}
        fill={color}
        iconStyles={null}
      />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={lineLimit(2)}>
            {name}
          </Text>
          {targetPoints > 0 && (
            <Text style={styles.count}>{texts.OF(pointsText(earnedPoints), pointsText(targetPoints))}</Text>
          )}
        </View>
        {targetPoints > 0 && (
          <View style={styles.track}>
            <View style={[styles.filled, { width: `${100 * Math.min(1, earnedPoints / targetPoints)}%` }]} />
          </View>
        )}
      </View>
      {showRightArrow && <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.count.color} />}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  block: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 18 },
  icon: { color: theme.warningText },
  words: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  name: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textHigh },
  count: { ...Typography.regularText, fontSize: 11, lineHeight: 18, color: theme.textMid },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: theme.highlight },
  filled: { height: 4, borderRadius: 2, backgroundColor: theme.warningBase },
}));
