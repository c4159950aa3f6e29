import { useWindowDimensions, View } from 'react-native';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { createStyles } from '@/ui/theme/createStyles';

export const ProductDetailsSkeleton = () => {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const bar = (width: number, height: number, borderRadius = 0) => (
    <SkeletonLoader width={width} customContainerStyles={{ height, borderRadius }} />
  );
  return (
    <View>
      {bar(width + 10, 200, 6)}
      <View style={styles.block}>
        {bar(300, 20)}
        {bar(100, 20)}
        {bar(350, 108, 2)}
        {bar(350, 108, 2)}
      </View>
      <View style={[styles.block, styles.content]}>
        {bar(240, 24)}
        <View style={styles.cards}>
          {bar(148, 184)}
          {bar(148, 184)}
          {bar(148, 184)}
        </View>
        {bar(240, 24)}
        {bar(240, 24)}
        {bar(240, 56, 8)}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { gap: 12, padding: 14, overflow: 'hidden' },
  content: { backgroundColor: theme.background },
  cards: { flexDirection: 'row', gap: 8 },
}));
