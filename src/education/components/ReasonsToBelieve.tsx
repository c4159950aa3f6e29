import type { Ref } from 'react';
import { Image, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { envConfig } from '@/core/settings/envConfig';
import { landingWords } from '@/education/rules/landingWords';
import { PageDots } from '@/ui/lists/PageDots';
import { SnapCarousel, type SnapCarouselHandle } from '@/ui/lists/SnapCarousel';
import { createStyles } from '@/ui/theme/createStyles';

interface ReasonsToBelieveProps {
  reasonsToBelive?: readonly { url: string; key?: string }[];
  autoplay?: boolean;
  loop?: boolean;
  /** The index of the page in view. The caller stores it. */
  imageIndex?: number;
  /** Called each time the pages have stopped moving. */
  setImageIndex?: (index: number) => void;
  curouselRef?: Ref<SnapCarouselHandle>;
  customPaginationStyle?: StyleProp<ViewStyle>;
}

const carousel = { carouselName: CarouselNames.ZT_ALLINONE_RTB, shouldTriggerSideEffects: false };
const pageTime = 3000;

/** Pictures to swipe through. They show what the app is good for. */
export const ReasonsToBelieve = ({
  reasonsToBelive = [],
  autoplay = true,
  loop = true,
  imageIndex = 0,
  setImageIndex,
  curouselRef,
  customPaginationStyle,
}: ReasonsToBelieveProps) => {
  const styles = useStyles();
  const { width, height } = useWindowDimensions();
  const { callbackRunScrollCarousel } = useScrollCarousel(carousel);
  return (
    <View style={styles.raised}>
      <SnapCarousel
        ref={curouselRef}
        data={reasonsToBelive}
        initialIndex={imageIndex}
        autoplayInterval={autoplay ? pageTime : undefined}
        loop={loop}
        onSnap={(index, isSwipe) => {
          if (isSwipe) callbackRunScrollCarousel({ depth: index + 1 });
          setImageIndex?.(index);
        }}
        renderItem={({ item }) => (
          <Image
            source={{ uri: item.url }}
            style={{ width, height }}
            resizeMode="contain"
            accessibilityLabel={landingWords(item.key)}
          />
        )}
      />
      <PageDots
        count={reasonsToBelive.length}
        active={imageIndex}
        style={[
          styles.dots,
          envConfig.IS_NEW_INTRO_SCREEN && styles.narrowDots,
          { bottom: height * 0.22 },
          customPaginationStyle,
        ]}
        dotStyle={styles.dot}
        activeDotStyle={styles.activeDot}
        inactiveOpacity={0.4}
        inactiveScale={0.8}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  raised: { flex: 1, marginTop: -20 },
  dots: { position: 'absolute', alignSelf: 'center', gap: 8, width: '100%' },
  narrowDots: { width: 60, marginBottom: 20 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: theme.borderPrimary },
  activeDot: { width: 15, height: 7, borderRadius: 4, backgroundColor: theme.reasonsToBeliveDotStyleColor },
}));
