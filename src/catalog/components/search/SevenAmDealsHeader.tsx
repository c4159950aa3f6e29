import { useEffect } from 'react';
import { View } from 'react-native';
import { useClickFMCGSuggestedSearch } from '@/analytics/events/browsing';
import { view_7am_deals } from '@/analytics/events/promotions';
import { PillContentCard } from '@/catalog/components/pieces/PillContentCard';
import { SEVEN_AM_CONTENT_CARD_LOCATIONS } from '@/contract/catalog';
import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import { openSuperDeals } from '@/vouchers/components/openSuperDeals';
import { useSevenAMDeals } from '@/vouchers/components/useSevenAMDeals';

interface SevenAmDealsHeaderProps {
  screenName?: string;
  hasSearchText?: boolean;
}

/** Leads to the early-morning deals while they are open. */
export const SevenAmDealsHeader = ({ screenName = '', hasSearchText = false }: SevenAmDealsHeaderProps) => {
  const { products, isSevenAmDeals } = useSevenAMDeals();
  const { runClickFmcgSuggestedSearch } = useClickFMCGSuggestedSearch();
  useEffect(() => {
    if (isSevenAmDeals) view_7am_deals({ parameters: { current_screen_name: screenName } });
  }, [products, isSevenAmDeals, screenName]);
  if (!isSevenAmDeals) return null;
  const press = () => {
    runClickFmcgSuggestedSearch({
      parameters: { is_7am_deals: 1, hasSearchText: hasSearchText ? 1 : 0, current_screen_name: screenName },
    });
    openSuperDeals(VOUCHER_TAB_KEYS.VUDARUR);
  };
  return (
    <View>
      <PillContentCard pillLocation={SEVEN_AM_CONTENT_CARD_LOCATIONS.SEARCH_RECOMMENDATIONS} onPress={press} />
    </View>
  );
};
