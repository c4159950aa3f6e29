import { Text, View } from 'react-native';
import type { CustomListEntry } from '@/contract/records/marketingTool';
import { homeCustomLists } from '@/home/rules/homeCustomLists';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useCustomItemTimer } from './useCustomItemTimer';

const icons: Readonly<Record<string, string>> = {
  [homeCustomLists.HOME_CUSTOMLIST_VIEW_MORE.id]: 'grid',
  [homeCustomLists.ZT_BEST_SELLERS.id]: 'trophy',
  [homeCustomLists.ZT_VOUCHERS.id]: 'ticket',
};

/** If a setting is on, the server sends 1, "1", "true" or true. */
const isOn = (value: unknown) => value === true || String(value) === '1' || value === 'true';

/** A tile that opens one of a supplier's lists of products. */
export const BuyCustomItem = ({ tile, onPress }: { tile: CustomListEntry; onPress: () => void }) => {
  const styles = useStyles();
  const { id, title, description, image, custom_list_thumbnail_image, timerBGColor, timerText } = tile;
  const countdown = useCustomItemTimer({
    endTime: tile.end_time,
    showTimer: isOn(tile.show_timer),
    timerText,
    timerBGColor,
  });
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      onPress={onPress}
      accessibilityRole="button"
      {...getID(`home-list-${id}`)}
    >
      <View style={styles.picture}>
        {icons[id] ? (
          <FAIcon icon={icons[id]} size={28} color={styles.icon.color} />
        ) : (
          <ZTImage
            isFastImage
            source={{ uri: custom_list_thumbnail_image || image }}
            resizeMode="cover"
            customStyles={styles.whole}
          />
        )}
      </View>
      <Text style={styles.title} numberOfLines={2}>
        {title}
      </Text>
      {countdown ? (
        <Text style={[styles.timer, { backgroundColor: timerBGColor }]} numberOfLines={3}>
          {countdown}
        </Text>
      ) : (
        <Text style={styles.note} numberOfLines={2}>
          {description}
        </Text>
      )}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { ...cardEdge(theme), width: 148, paddingBottom: 8, overflow: 'hidden', backgroundColor: theme.surface },
  picture: { alignItems: 'center', justifyContent: 'center', height: 64, backgroundColor: theme.iconLightBG },
  whole: { width: '100%', height: '100%' },
  icon: { color: theme.primaryDark },
  title: { ...Typography.titleText, marginTop: 8, marginHorizontal: 10, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.note, marginHorizontal: 10, color: theme.textMid },
  timer: {
    ...Typography.semiBoldText,
    marginTop: 2,
    marginHorizontal: 8,
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 15,
    color: theme.colorBGTextHigh,
  },
}));
