import { useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { getTimerValues } from '@/core/values/dates';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { PageDots } from '@/ui/lists/PageDots';
import { SnapCarousel, type SnapCarouselHandle } from '@/ui/lists/SnapCarousel';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { Sample } from './Sample';

const slides = ['Kapehan 3-in-1', 'Sabawan Chicken Noodles', 'Sardinas sa kamatis', 'Gatas na pulbos'];
const rows = Array.from({ length: 12 }, (_, row) => `row ${row + 1}`);

/** Components that move by themselves, or that report when they come into view. */
export const Movement = () => {
  const styles = useStyles();
  const carousel = useRef<SnapCarouselHandle>(null);
  const [shown, setShown] = useState(0);
  const [seen, setSeen] = useState<readonly string[]>([]);
  const [end] = useState(() => Date.now() + 90_000);
  const { minutes, seconds } = getTimerValues(useCountdown(end));
  return (
    <>
      <Sample name="SnapCarousel, PageDots">
        <SnapCarousel
          ref={carousel}
          data={slides}
          autoplayInterval={5000}
          onSnap={setShown}
          testID="carousel"
          renderItem={({ item }) => (
            <View style={styles.slide}>
              <Text style={styles.title}>{item}</Text>
            </View>
          )}
        />
        <PageDots count={slides.length} active={shown} />
        <ZTButton
          label="Next"
          textStyles={styles.word}
          onPress={() => carousel.current?.snapToItem((shown + 1) % slides.length)}
        />
      </Sample>
      <Sample name="useCountdown">
        <Text style={styles.title}>{`${minutes} min ${seconds} s`}</Text>
      </Sample>
      <Sample name="ViewportTracker, InViewport">
        <Text style={styles.word}>{`Came into view: ${seen.join(', ')}`}</Text>
        <View style={styles.list}>
          <ViewportTracker>
            <ScrollView testID="tracked">
              {rows.map((row) => (
                <InViewport key={row} style={styles.row} onEnter={() => setSeen((before) => [...before, row])}>
                  <Text style={styles.word}>{row}</Text>
                </InViewport>
              ))}
            </ScrollView>
          </ViewportTracker>
        </View>
      </Sample>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  slide: {
    height: 140,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  word: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  list: { height: 180 },
  row: { height: 56, justifyContent: 'center', borderBottomWidth: 1, borderColor: theme.borderTertiary },
}));
