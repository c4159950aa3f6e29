import type { CheckoutPromoSettings } from '@/contract/records/voucher';
import { isValidURL } from '@/core/values/addresses';
import { ZTImage } from '@/ui/components/ZTImage';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { useTheme } from '@/ui/theme/themeContext';

/** The voucher's picture above the offer for a quick checkout. Without a picture, a drawing of a present is shown. */
export const OfferPicture = ({ settings }: { settings?: CheckoutPromoSettings['promo_modal'] }) => {
  const theme = useTheme();
  const uri = settings?.checkout_modal_banner_image;
  if (isValidURL(uri)) return <ZTImage source={{ uri }} customStyles={banner} resizeMode="stretch" />;
  return <ZTIcons icon={illustrationNames.REWARD} color={theme.tockCheckoutPromoLight} />;
};

const banner = { width: '100%', height: 124, borderRadius: 8 } as const;
