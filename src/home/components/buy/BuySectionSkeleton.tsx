import { memo } from 'react';
import { View } from 'react-native';
import { BuySectionTop } from '@/catalog/components/buy/BuySectionTop';
import { carouselCardHeight, carouselCardWidth } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { createStyles } from '@/ui/theme/createStyles';

/** A placeholder for the products while they load. The search button above them already works. */
export const BuySectionSkeleton = memo(({ screenName }: { screenName: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <BuySectionTop screenName={screenName} />
      <View style={styles.cards}>
        <ZTContentLoader speed={0.8} height={carouselCardHeight}>
          {[0, 1, 2].map((place) => (
            <ZTRect
              key={place}
              x={place * (carouselCardWidth + 8)}
              y="0"
              width={carouselCardWidth}
              height={carouselCardHeight}
              rx="12"
            />
          ))}
        </ZTContentLoader>
      </View>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  section: { paddingBottom: 12, backgroundColor: theme.surface },
  cards: { marginTop: 8, marginLeft: 14 },
}));
