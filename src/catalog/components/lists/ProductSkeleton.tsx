import { View } from 'react-native';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { cardEdge } from '@/ui/styles/cardEdge';
import { createStyles } from '@/ui/theme/createStyles';

const shape = { rx: 2, ry: 2 };

const ProductRow = () => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <ZTContentLoader width={256} height={126} viewBox="0 0 256 126">
        <ZTRect {...shape} width={53} height={53} />
        <ZTRect {...shape} x={61} width={195} height={22} />
        <ZTRect {...shape} x={61} y={24} width={195} height={22} />
        <ZTRect {...shape} x={61} y={48} width={83} height={14} />
        <ZTRect {...shape} y={70} width={73} height={20} />
        <ZTRect {...shape} x={183} y={70} width={73} height={20} />
        <ZTRect {...shape} x={156} y={98} width={100} height={28} />
      </ZTContentLoader>
    </View>
  );
};

const Category = () => (
  <View style={{ gap: 8 }}>
    <ZTContentLoader width={280} height={112} viewBox="0 0 280 112">
      <ZTRect {...shape} width={109} height={24} />
      <ZTRect {...shape} y={32} width={280} height={80} />
    </ZTContentLoader>
    <ProductRow />
    <ProductRow />
  </View>
);

/**
 * Grey shapes that are shown while products load. If `footer` is true, they stand for one product card. If it is false,
 * they stand for two sections with two cards each.
 */
export const ProductSkeleton = ({ footer = true }: { footer?: boolean }) =>
  footer ? (
    <ProductRow />
  ) : (
    <View style={{ gap: 16 }}>
      <Category />
      <Category />
    </View>
  );

const useStyles = createStyles((theme) => ({
  row: { ...cardEdge(theme), width: '100%', padding: 12, backgroundColor: theme.highlight },
}));
