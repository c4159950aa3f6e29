import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { isAnswered, type WeeklyItem } from '@/rewards/challenge/rules/week';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

/** The products of the week. A product gets a check mark when the owner has added its price. */
export const WeeklyItems = ({ items }: { items: readonly WeeklyItem[] }) => {
  const styles = useStyles();
  return (
    <View style={styles.row} {...getID(ids.WEEKLY_CHALLENGE_PREFIX + ids.STREAK_ICONS)}>
      {items.map((item) => (
        <View key={item.id} style={styles.item}>
          <ZTImage source={{ uri: item.image }} customStyles={styles.picture} />
          {isAnswered(item) && (
            <View style={styles.answered}>
              <FAIcon icon={iconNames.CHECK} size={14} color={styles.mark.color} />
            </View>
          )}
        </View>
      ))}
    </View>
  );
};

const size = { width: 32, height: 32 } as const;

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowCenterCenter, gap: 8, marginTop: -16 },
  item: { ...size, borderRadius: 16, backgroundColor: theme.colorBGTextHigh, overflow: 'hidden' },
  picture: size,
  answered: { ...Containers.columnCenterCenter, ...size, position: 'absolute', backgroundColor: theme.overlay60 },
  mark: { color: theme.colorBGTextHigh },
}));
