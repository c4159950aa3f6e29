import { ScrollView, Text, View } from 'react-native';
import { texts } from '@/catalog/texts';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { calculatedDimensions } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { RecommendedSectionSkeleton } from './RecommendedSectionSkeleton';

const places = (count: number) => Array.from({ length: count }, (_, place) => place);

/** A title, and under it so many products. */
const VudarurLoader = ({ tiles }: { tiles: number }) => {
  const styles = useStyles();
  return (
    <>
      <SkeletonLoader width={328} customContainerStyles={styles.merchantHeader} />
      <View style={styles.row}>
        {places(tiles).map((place) => (
          <View key={place} style={styles.tile}>
            <SkeletonLoader width={96} customContainerStyles={styles.picture} />
            <SkeletonLoader width={80} customContainerStyles={styles.line} />
          </View>
        ))}
      </View>
    </>
  );
};

/** The landing page of ordering, as long as there is nothing to see. */
export const BuyLandingLoader = () => {
  const styles = useStyles();
  const width = calculatedDimensions('window', 'width');
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <SkeletonLoader width={width} customContainerStyles={styles.wide} />
      <View style={styles.section}>
        <Text style={styles.title}>{texts.ADD_FROM_OUR_SUGGESTIONS}</Text>
        <RecommendedSectionSkeleton />
      </View>
      <View style={styles.section}>
        <Text style={styles.title}>{texts.BUY_VUDARUR}</Text>
        <SkeletonLoader width={328} customContainerStyles={styles.merchantHeader} />
        <View style={styles.row}>
          {places(4).map((place) => (
            <View key={place} style={styles.tile}>
              <SkeletonLoader width={62} customContainerStyles={styles.logo} />
              <SkeletonLoader width={62} customContainerStyles={styles.line} />
            </View>
          ))}
        </View>
        <VudarurLoader tiles={3} />
        <VudarurLoader tiles={2} />
        <VudarurLoader tiles={2} />
      </View>
      <SkeletonLoader width={width} customContainerStyles={styles.wide} />
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  wide: { height: 200, borderRadius: 6 },
  section: { paddingTop: 20, backgroundColor: theme.backgroundColor },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
  merchantHeader: { height: 24, marginLeft: 14, marginVertical: 12, borderRadius: 6 },
  row: { flexDirection: 'row', gap: 16, marginHorizontal: 14 },
  tile: { alignItems: 'center', gap: 8 },
  picture: { height: 96, borderRadius: 6 },
  logo: { height: 36, borderRadius: 6 },
  line: { height: 13 },
}));
