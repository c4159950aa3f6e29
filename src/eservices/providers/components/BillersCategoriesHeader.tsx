import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { click_category, useClickFMCGSuggestedSearch } from '@/analytics/events/browsing';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import type { Biller, BillerCategory } from '@/contract/records/biller';
import { eServiceTypes } from '@/contract/settings';
import type { StartTime } from '@/core/routes';
import { useNavigation } from '@/core/useNavigation';
import { suppliersEntry } from '@/eservices/providers/rules/providerLists';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { ListHeading } from '@/ui/lists/ListHeading';
import { BillersCategoriesLoader } from '@/ui/loaders/BillersCategoriesLoader';
import { Toast } from '@/ui/overlays/Toast';
import { DisplayBillerCategories } from './DisplayBillerCategories';
import { FrequentlyUsedBillers } from './FrequentlyUsedBillers';

interface BillersCategoriesHeaderProps {
  sortedCategories: readonly BillerCategory[];
  /** True while the categories are loading. */
  loading: boolean;
  /** All billers, also those that a search hides. */
  billers: readonly Biller[];
  /** True if the list below shows any billers. */
  hasBillers: boolean;
  onPressBiller: (biller: Biller) => void;
  searchText: string;
  /** The category that a link names. It opens by itself, but only once. */
  categoryId?: string;
  onLinkFollowed: () => void;
  ttiTimeStart?: StartTime;
  screenName: string;
}

const eServiceType = eServiceTypes.DB_BILLERS;
const { USE_CASE, CURRENT_SCREEN_CATEGORY: service } = ESERVICE_MERCHANT_DATA[eServiceType];
const use_case = USE_CASE.DEFAULT;

/** Shows the frequently used billers and the categories, above the list of billers. */
export const BillersCategoriesHeader = ({
  sortedCategories,
  loading,
  billers,
  hasBillers,
  onPressBiller,
  searchText,
  categoryId,
  onLinkFollowed,
  ttiTimeStart,
  screenName: current_screen_name,
}: BillersCategoriesHeaderProps) => {
  const navigation = useNavigation();
  const { runClickFmcgSuggestedSearch } = useClickFMCGSuggestedSearch();
  const isThere = sortedCategories.length > 0;

  const open = ({ id, name = '' }: BillerCategory) => {
    click_category({ parameters: { biller_category: name, service, use_case, current_screen_name } });
    if (searchText) {
      const found = { 'Search Query': searchText, 'Suggested search result clicked': name };
      runClickFmcgSuggestedSearch({ parameters: { ...found, current_screen_name } });
    }
    const time = getCurrentTime();
    if (name === suppliersEntry) {
      const next_screen = screenNames.PayOutbound.PaySuppliersHome;
      click_button({ parameters: { Button_name: name, biller_category_name: name, next_screen, current_screen_name } });
      const params = { ttiTimeStart: time, shouldGoBack: true };
      return navigation.navigate('BillersStack', { screen: 'PaySuppliersHome', params });
    }
    if (!billers.some(({ biller_category_id }) => String(biller_category_id) === String(id))) {
      return Toast({ message: texts.NO_ACTIVE_BILLERS });
    }
    navigation.push('LoadStack', {
      screen: 'DisplayAvailableMerchants',
      params: { serviceData: { eServiceType, category: name }, showBillerCategories: false, ttiTimeStart: time },
    });
  };

  const reported = useRef<StartTime>(undefined);
  useEffect(() => {
    if (!isThere || !ttiTimeStart || reported.current === ttiTimeStart) return;
    reported.current = ttiTimeStart;
    callTTIEvent({
      current_screen_name,
      startTime: ttiTimeStart,
      componentName: ttiComponentNames.SERVICE_ITEMS_ACTIVITY.serviceItemsPayBillsCategoriesHeader,
      previousScreenName: screenHistory().previousScreen,
      service: eServiceType,
    });
  }, [isThere, ttiTimeStart]);
  const linked = sortedCategories.find(({ id }) => String(id) === categoryId);
  useEffect(() => {
    if (!linked) return;
    onLinkFollowed();
    open(linked);
  }, [linked]);

  return (
    <View>
      {!searchText && (
        <FrequentlyUsedBillers
          billersData={billers}
          onPress={onPressBiller}
          screenName={current_screen_name}
          ttiTimeStart={ttiTimeStart}
        />
      )}
      {(isThere || loading) && (
        <>
          <ListHeading title={texts.BILLER_CATEGORIES} />
          {isThere ? (
            <View style={styles.grid}>
              {sortedCategories.map((item) => (
                <DisplayBillerCategories key={item.name} item={item} handleOnPress={open} />
              ))}
            </View>
          ) : (
            <BillersCategoriesLoader totalItems={6} itemWidth={90} />
          )}
        </>
      )}
      {hasBillers && <ListHeading title={texts.AVAILABLE_BILLERS} />}
    </View>
  );
};

const styles = { grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 14 } } as const;
