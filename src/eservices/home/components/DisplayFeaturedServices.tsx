import { memo } from 'react';
import { Text, View } from 'react-native';
import { view_carousel } from '@/analytics/events/carousels';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { appStrings } from '@/core/appStrings';
import type { ServiceTile } from '@/eservices/home/rules/servicesOnOffer';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { EServicesIcons } from '@/ui/icons/EServicesIcons';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { DisplayNewBadge } from './DisplayNewBadge';
import { cashOutName, openOtherTile } from './otherTiles';

/** Common words for services whose own names aren't clear. */
const usualWords: Readonly<Record<string, string>> = {
  [ESERVICE_MERCHANT_DATA.finance.SERVICE_NAME]: texts.REMITTANCE,
  [ESERVICE_MERCHANT_DATA.wallets.SERVICE_NAME]: appStrings.CASH_IN,
};

const places = ['1', '2', '3', '4', '5', '6', '7', '8'];

interface DisplayFeaturedServicesProps {
  featuredServicesData?: readonly ServiceTile[];
  handleService: (tile: ServiceTile) => void;
  displayFeaturedServicesId?: string;
  parentScreenName?: string;
  /** Shows a "new" badge on the cash-out tile. True until the owner opens that tile for the first time. */
  isNewService?: boolean;
  isLoading?: boolean;
}

/** The services that a store can sell, four in a row. */
export const DisplayFeaturedServices = memo(
  ({
    featuredServicesData = [],
    handleService,
    displayFeaturedServicesId = '',
    parentScreenName = '',
    isNewService = false,
    isLoading = true,
  }: DisplayFeaturedServicesProps) => {
    const styles = useStyles();
    const { runEventViewCarousel } = view_carousel();
    const heading = (
      <Text style={styles.heading} accessibilityRole="header">
        {texts.OTHER_SERVICES}
      </Text>
    );
    if (isLoading) {
      return (
        <View>
          {heading}
          <View style={styles.grid}>
            {places.map((place) => (
              <View key={place} style={styles.tile}>
                <SkeletonLoader width={56} customContainerStyles={styles.disc} />
                <SkeletonLoader width={52} customContainerStyles={styles.nameToCome} />
              </View>
            ))}
          </View>
        </View>
      );
    }
    if (featuredServicesData.length < 2) return null;
    const report = () =>
      runEventViewCarousel({
        name_of_carousel: CarouselNames.DURIDU_FEATURED_SERVICES,
        merchant_id: '',
        current_screen_name: parentScreenName,
        ids: featuredServicesData.map(({ serviceName }) => serviceName).join(','),
      });
    const press = (tile: ServiceTile) => {
      const open = openOtherTile[tile.serviceName];
      if (open) open(parentScreenName);
      else handleService(tile);
    };
    return (
      <InViewport onEnter={report}>
        {heading}
        <View style={styles.grid}>
          {featuredServicesData.map((tile, index) => (
            <TouchableOpacity
              key={tile.serviceName}
              style={styles.tile}
              activeOpacity={0.8}
              accessibilityRole="button"
              onPress={() => press(tile)}
              {...getID(`${displayFeaturedServicesId}-service-${index}`)}
            >
              <View style={styles.disc}>
                <EServicesIcons iconName={tile.iconName} width={24} height={24} iconStyles={styles.icon} />
                <DisplayNewBadge
                  isVisible={tile.isNew || (isNewService && tile.serviceName === cashOutName)}
                  containerStyle={styles.badge}
                />
              </View>
              <Text style={styles.name} numberOfLines={3} maxFontSizeMultiplier={1.3}>
                {tile.serviceName}
              </Text>
              {tile.serviceName in usualWords && (
                <Text style={styles.word} maxFontSizeMultiplier={1.3}>
                  {usualWords[tile.serviceName]}
                </Text>
              )}
            </TouchableOpacity>
          ))}
        </View>
      </InViewport>
    );
  },
);

const useStyles = createStyles((theme) => ({
  heading: {
    ...Typography.boldText,
    ...TextSize.lead,
    paddingTop: 16,
    paddingBottom: 12,
    paddingHorizontal: 14,
    color: theme.textHigh,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: 6 },
  tile: { alignItems: 'center', width: '25%', gap: 6, paddingHorizontal: 4 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: theme.iconLightBG,
  },
  icon: { width: 24, height: 24 },
  badge: { position: 'absolute', top: -4, right: -14 },
  word: { ...Typography.regularText, marginTop: -4, fontSize: 11, lineHeight: 14, color: theme.textMid },
  nameToCome: { height: 10, marginTop: 2, marginBottom: 18 },
  name: { ...Typography.mediumText, fontSize: 11, lineHeight: 14, textAlign: 'center', color: theme.textHigh },
}));
