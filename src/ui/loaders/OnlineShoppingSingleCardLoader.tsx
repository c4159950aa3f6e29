import type { ViewStyle } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';
import { ZTRect } from './ZTRect';
import { ZTRectContentLoader } from './ZTRectContentLoader';

const useStyles = createStyles(({ surface }) => ({
  row: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  card: { backgroundColor: surface },
}));

interface Props {
  totalItems?: number;
  itemHeight?: number;
  customStyle?: ViewStyle;
}

/** The skeleton of an online shop's product cards. */
export const OnlineShoppingSingleCardLoader = ({ totalItems = 1, itemHeight = 203, customStyle }: Props) => {
  const styles = useStyles();
  return (
    <ZTRectContentLoader
      direction="row"
      totalItems={totalItems}
      itemWidth={148}
      itemHeight={itemHeight}
      containerStyles={[styles.row, customStyle]}
      itemStyle={styles.card}
    >
      <ZTRect width={148} height={99} rx={2} ry={2} />
      <ZTRect x={8} y={107} width={132} height={14} rx={2} ry={2} />
      <ZTRect x={8} y={125} width={80} height={14} rx={2} ry={2} />
      <ZTRect x={8} y={143} width={44} height={22} rx={2} ry={2} />
      <ZTRect x={96} y={143} width={44} height={22} rx={2} ry={2} />
      <ZTRect x={8} y={169} width={64} height={24} rx={2} ry={2} />
    </ZTRectContentLoader>
  );
};
