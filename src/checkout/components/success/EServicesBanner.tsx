import { useState } from 'react';
import { useSelector } from 'react-redux';
import { successTexts as texts } from '@/checkout/successTexts';
import { useIsScreenFocused } from '@/core/screenFocus';
import { parseJSONObjectString } from '@/core/values/json';
import { toNumber } from '@/core/values/numbers';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { InViewport } from '@/ui/viewport/InViewport';

interface EServices {
  image: string;
  /** The e-services open by themselves after this time. It starts when the banner becomes visible. */
  seconds: number;
}

/** The banner that leads to the e-services after an order from this supplier. Without a picture, there is no banner. */
export const useEServicesBanner = (merchantId = ''): EServices | undefined => {
  const banners = useSelector(bannersSlice.selectors.dUriduBanners);
  const { duridu_banner_image: image, redirection_countdown_time = 3 } = parseJSONObjectString(
    (banners[merchantId] ?? banners.genericDuriduBanner)?.other_variables,
  );
  return image ? { image: String(image), seconds: toNumber(redirection_countdown_time) } : undefined;
};

interface EServicesBannerProps {
  banner: EServices;
  onPress: () => void;
  /** True while the owner is busy on this screen. Then the e-services don't open by themselves. */
  isHeld?: boolean;
}

/**
 * Opens the e-services after a press, or by itself after some seconds. The seconds start when the banner becomes
 * visible, so the owner can first read the order above it.
 */
export const EServicesBanner = ({ banner, onPress, isHeld = false }: EServicesBannerProps) => {
  const isFocused = useIsScreenFocused();
  const [end, setEnd] = useState(0);
  useCountdown(isFocused && !isHeld ? end : 0, onPress);
  return (
    <InViewport onEnter={() => setEnd((known) => known || Date.now() + banner.seconds * 1000)}>
      <TouchableOpacity onPress={onPress} accessibilityRole="button" accessibilityLabel={texts.OPEN_SERVICES}>
        <ZTImage source={{ uri: banner.image }} customStyles={picture} />
      </TouchableOpacity>
    </InViewport>
  );
};

const picture = { width: '100%', aspectRatio: 360 / 151, borderRadius: 12 } as const;
