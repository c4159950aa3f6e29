import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { scaledWithText } from '@/ui/styles/dimensions';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const columns = [0, 1, 2, 3, 4, 5];
const width = 92 * columns.length;

/** The height of a card with two prices. Every card has room for both, because a discount can load later. */
export const featuredCardHeight = 18 + scaledWithText(166);

/** Grey shapes that are shown while a supplier's products load. */
export const ProductPlaceholders = () => {
  const styles = useStyles();
  return (
    <View style={styles.products}>
      <ZTContentLoader width={width} height={138} viewBox={`0 0 ${width} 138`}>
        {columns.flatMap((column) => [
          <ZTRect key={`picture${column}`} x={column * 92} width={80} height={80} rx={8} ry={8} />,
          <ZTRect key={`name${column}`} x={column * 92} y={88} width={80} height={26} rx={2} ry={2} />,
          <ZTRect key={`price${column}`} x={column * 92} y={122} width={40} height={16} rx={2} ry={2} />,
        ])}
      </ZTContentLoader>
    </View>
  );
};

export const MerchantListingSkeletonLoader = () => {
  const theme = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.rows}>
      {columns.map((row) => (
        <View key={row} style={styles.row}>
          <SkeletonLoader width={44} customContainerStyles={styles.logo} />
          <View style={styles.words}>
            <SkeletonLoader width={74} />
            <SkeletonLoader width={180} />
          </View>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={theme.textLow} />
        </View>
      ))}
    </View>
  );
};

const useStyles = createStyles(() => ({
  products: { height: featuredCardHeight, paddingHorizontal: 14, overflow: 'hidden' },
  rows: { gap: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { height: 44, borderRadius: 8 },
  words: { flex: 1, gap: 8 },
}));
