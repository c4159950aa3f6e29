import { StyleSheet, View } from 'react-native';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';

const places = Array.from({ length: 8 }, (_, place) => place);

export const RecommendedSectionSkeleton = () => (
  <View style={styles.grid}>
    {places.map((place) => (
      <ZTContentLoader key={place} width={164} height={68}>
        <ZTRect x={0} y={0} width={56} height={68} rx={4} />
        <ZTRect x={62} y={0} width={102} height={68} rx={4} />
      </ZTContentLoader>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 8,
    rowGap: 12,
    paddingHorizontal: 12,
    paddingVertical: 12,
  },
});
