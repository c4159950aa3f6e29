import { BANNER_PERCENTAGE_HEIGHT } from '@/contract/layout';
import { calculatedDimensions } from '@/ui/styles/dimensions';
import { useTheme } from '@/ui/theme/themeContext';
import { imageAssetNames } from '@/ui/theme/themeImages';
import { ZTImage } from './ZTImage';

const height = calculatedDimensions('window', 'width', BANNER_PERCENTAGE_HEIGHT);

/** A full-width banner. If `imgUrl` is empty, it shows `merchant_image`. */
export const Banner = ({ imgUrl, merchant_image }: { imgUrl?: string | null; merchant_image?: string | null }) => {
  const { secondaryBGColor } = useTheme();
  return (
    <ZTImage
      source={{ uri: imgUrl || merchant_image }}
      imageFile={imageAssetNames.DEFAULT_BANNER}
      customStyles={{ width: '100%', height, backgroundColor: secondaryBGColor }}
    />
  );
};
