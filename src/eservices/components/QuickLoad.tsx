import { memo, useCallback, useEffect, useMemo, useRef } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_carousel } from '@/analytics/events/carousels';
import { click_card } from '@/analytics/events/popups';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { telcoCategories } from '@/contract/eServices';
import { CarouselNames, sections, useCases } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import type { LoadProvider } from '@/contract/records/eServiceProvider';
import { eServiceTypes } from '@/contract/settings';
import { appStrings } from '@/core/appStrings';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { useProviderTap } from '@/eservices/components/tap/useProviderTap';
import { quickLoadProviders } from '@/eservices/rules/quickLoad';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { QuickLoadLoader } from '@/ui/loaders/QuickLoadLoader';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { openLoadProviders } from './openLoadProviders';

const { QUICK_LOAD_CAROUSEL_NAME: name_of_carousel, QUICK_LOAD_CARD_NAME: card_name } = CarouselNames.QUICK_LOAD;
const [eServiceType, category] = [eServiceTypes.DB_TELCO, telcoCategories.TELCO];

/** The mobile networks. A press on one opens the screen for the customer's number. */
export const QuickLoad = memo(({ screenName = '' }: { screenName?: string }) => {
  const styles = useStyles();
  const { telco, isFromApi } = useSelector(eServicesDataSlice.selectors.status);
  const list = telco?.response?.list;
  const providers = useMemo(() => quickLoadProviders(list), [list]);
  const { tap, notices } = useProviderTap({
    eServiceType,
    category,
    screenName,
    fromQuickLoad: true,
    useCaseParams: useCases.BuyLoad,
  });
  const { runEventViewCarousel } = view_carousel();
  const startTime = useRef(getCurrentTime());
  const isShown = providers.length > 0;

  useScreenFocusEffect(
    useCallback(() => {
      runEventViewCarousel({ name_of_carousel, current_screen_name: screenName });
    }, [runEventViewCarousel, screenName]),
  );
  useEffect(() => {
    if (!isShown || !startTime.current) return;
    const componentName = ttiComponentNames.QUICK_LOAD;
    callTTIEvent({ componentName, current_screen_name: screenName, startTime: startTime.current });
    startTime.current = 0;
  }, [isShown, screenName]);

  if (!isShown && telco) return null;
  // Show a placeholder until the first service has answered or all services have failed. Then `isFromApi` is true.
  if (!isShown && !isFromApi) {
    return (
      <View style={styles.coming}>
        <QuickLoadLoader />
      </View>
    );
  }

  const press = (provider: LoadProvider, index: number) => {
    const carousel = { card_name, name_of_carousel, section: sections.PAY, index, item_name: provider.name };
    click_card({ parameters: { ...carousel, current_screen_name: screenName } });
    tap(provider);
  };

  return (
    <View style={[styles.row, !isShown && styles.empty]}>
      {providers.map((provider, index) => (
        <TouchableOpacity
          key={provider.id}
          onPress={() => press(provider, index)}
          accessibilityRole="button"
          accessibilityLabel={provider.name}
          testID={`quick-load-${provider.key}`}
        >
          <ZTImage source={{ uri: provider.image_url }} customStyles={styles.logo} resizeMode="contain" />
        </TouchableOpacity>
      ))}
      <TouchableOpacity
        style={styles.all}
        onPress={openLoadProviders}
        accessibilityRole="button"
        testID="quick-load-all"
      >
        <Text style={styles.allLabel}>{appStrings.VIEW_ALL}</Text>
        <FAIcon icon={iconNames.CHEVRON_RIGHT} size={12} color={styles.allLabel.color} />
      </TouchableOpacity>
      {notices}
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 12 },
  empty: { justifyContent: 'flex-end' },
  coming: { height: 72, paddingVertical: 8, paddingHorizontal: 12, overflow: 'hidden' },
  logo: { width: 48, height: 48, borderRadius: 8 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 48 },
  allLabel: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 20, color: theme.textPrimary },
}));
