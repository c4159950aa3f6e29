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
  /** From when the banner is seen until the e-services open by themselves. */
  seconds: number;
}

/** The banner of the e-services that a supplier's orders end with; nothing where it can't be read. */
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
  /** The owner is busy here, and isn't led away. */
  isHeld?: boolean;
}

/** Leads on by a press, or some time after it was seen. An owner who still reads what was ordered isn't led away. */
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
