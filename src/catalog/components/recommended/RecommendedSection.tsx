import { useEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { viewRecommendedProducts } from '@/analytics/events/promotions';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { RecommendedSectionSkeleton } from '@/catalog/components/skeletons/RecommendedSectionSkeleton';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { texts } from '@/catalog/texts';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { Spacing } from '@/ui/styles/spacing';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { RecommendedTile } from './RecommendedTile';
import { useRecommendedBlock } from './useRecommendedBlock';

interface RecommendedSectionProps {
  screenName?: string;
  merchant?: MerchantRecord;
  numberOfViewableRecommendation?: number;
}

const sides = Spacing.sectionPaddingHorizontal;
/** Half of the gap between the two columns. */
const halfGap = 6;

/**
 * Suggested products in two columns. With the flag `IS_OWS_ENABLED`, the screen `BuyLandingPage` shows products for the
 * cart bonus instead.
 */
export const RecommendedSection = ({
  screenName = '',
  merchant,
  numberOfViewableRecommendation = 7,
}: RecommendedSectionProps) => {
  const styles = useStyles();
  const isBonus = screenName === screenNames.BuyLandingPage && isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED);
  const isLoading = useSelector(recommendationsSlice.selectors.loading) && !isBonus;
  const block = useRecommendedBlock({ screenName, limit: numberOfViewableRecommendation, isBonus });
  const { id, products } = block;
  const slots = products.length - 1;

  useEffect(() => {
    if (slots < 1) return;
    viewRecommendedProducts({
      parameters: { current_screen_name: screenName, recommendation_id: id, number_of_slots_displayed: slots },
    });
  }, [id, slots, screenName]);
  useViewComponentTTI({
    predicate: products.length > 0,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_RECOMMENDATIONS_BUY_LANDING,
    shouldRemoveTTIKey: true,
    componentName: ttiComponentNames.RECOMMENDATIONS,
    screenName,
  });

  if (!products.length && !isLoading) return null;
  return (
    <View style={styles.section}>
      <Text style={styles.title} accessibilityRole="header">
        {isBonus ? `${appStrings.ADD} ${texts.CART_BONUS_ITEMS}` : texts.ADD_FROM_OUR_SUGGESTIONS}
      </Text>
      {products.length ? (
        <View style={styles.grid}>
          {products.map((product, index) => (
            <View key={product.id} style={styles.place}>
              <RecommendedTile
                product={product}
                index={index}
                merchant={merchant}
                screenName={screenName}
                recommendationId={id}
              />
            </View>
          ))}
        </View>
      ) : (
        <RecommendedSectionSkeleton />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingVertical: 16, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: sides, color: theme.textHigh },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginTop: 8, paddingHorizontal: sides - halfGap },
  place: { width: '50%', paddingHorizontal: halfGap },
}));
