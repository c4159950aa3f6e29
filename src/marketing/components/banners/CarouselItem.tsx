import { click_banner } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import type { BannerEntry } from '@/contract/records/marketingTool';
import { redirect } from '@/core/links';
import { Pressable } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { getID } from '@/ui/testIds';
import { imageAssetNames } from '@/ui/theme/themeImages';
import { bannerStyles } from './bannerStyles';

interface CarouselItemProps {
  item: BannerEntry;
  index?: number;
  /** Fields that the app adds to the event of a press. They override the event's own fields. */
  crmBannerOtherParams?: object;
  carouselName?: string;
}

/** A banner. A press opens the banner's link, if it has one. */
export const CarouselItem = ({ item, index = 0, crmBannerOtherParams, carouselName = '' }: CarouselItemProps) => {
  const { id = '', name = '', banner_url, redirectionURL } = item;
  const open = () => {
    click_banner({
      parameters: {
        name_of_carousel: carouselName,
        banner_name: name,
        banner_slug: name,
        banner_id: id,
        current_screen_name: screenHistory().currentScreen || '',
        section: carouselName,
        index,
        ...crmBannerOtherParams,
      },
    });
    redirect({ redirect_to: redirectionURL });
  };
  return (
    <Pressable
      onPress={open}
      style={({ pressed }) => [bannerStyles.frame, pressed && bannerStyles.pressed]}
      accessibilityRole={redirectionURL ? 'button' : 'image'}
      accessibilityLabel={name}
      {...getID(`banner-${id}`)}
    >
      <ZTImage
        isBackgroundImage
        showLoader
        imageFile={imageAssetNames.DEFAULT_BANNER}
        source={{ uri: banner_url }}
        resizeMode="cover"
        customStyles={bannerStyles.picture}
      />
    </Pressable>
  );
};
