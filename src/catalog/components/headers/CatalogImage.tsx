import { memo, type ReactNode, useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { view_CRM_banner } from '@/analytics/events/promotions';
import { BANNER_PERCENTAGE_HEIGHT } from '@/contract/layout';
import { isDefaultCustomList, isProductBlockCustomList } from '@/goods/rules/products/orders';
import { ZTImage } from '@/ui/components/ZTImage';
import { useTheme } from '@/ui/theme/themeContext';
import { banners, imageAssetNames } from '@/ui/theme/themeImages';

interface CatalogImageProps {
  /** The name of the list. If the app makes the list itself, this name also chooses the banner. */
  customListName: string;
  banner?: string;
  isShelfUI?: boolean;
  shelfWidth?: number;
  /** Drawn over the picture from `banner`. */
  children?: ReactNode;
  backgroundColor?: string;
  isSevenAmDeals?: boolean;
  screenName?: string;
  bannerId?: string;
  onBannerLoadEnd?: () => void;
}

/** The banner above a list of products. */
export const CatalogImage = memo(
  ({
    customListName,
    banner = '',
    isShelfUI = false,
    shelfWidth = 0,
    children,
    backgroundColor,
    isSevenAmDeals = false,
    screenName = '',
    bannerId = '',
    onBannerLoadEnd,
  }: CatalogImageProps) => {
    const theme = useTheme();
    const { width } = useWindowDimensions();
    const { runViewCRMBannerEvent } = view_CRM_banner();
    useEffect(() => {
      if (banner) runViewCRMBannerEvent({ banner_id: bannerId, current_screen_name: screenName });
    }, [banner]);

    const height = ((isShelfUI && shelfWidth) || Math.min(width, 480)) * BANNER_PERCENTAGE_HEIGHT;
    const size = { width: '100%', height } as const;
    if (isDefaultCustomList(customListName) || isProductBlockCustomList(customListName) || isSevenAmDeals) {
      const imageFile = banners[customListName]?.imageFile ?? imageAssetNames.SEVEN_AM_DEALS_BANNER;
      return <ZTImage imageFile={imageFile} customStyles={size} />;
    }
    if (!banner) return null;
    return (
      <View style={{ backgroundColor: backgroundColor || theme.overlay }}>
        <ZTImage
          isBackgroundImage
          source={{ uri: banner }}
          imageFile={imageAssetNames.DEFAULT_BANNER}
          customStyles={size}
          onLoadEnd={onBannerLoadEnd}
        >
          {children}
        </ZTImage>
      </View>
    );
  },
);
