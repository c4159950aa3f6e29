import { View } from 'react-native';
import { cardTexts as texts } from '@/checkout/cardTexts';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Dialog } from '@/ui/modals/Dialog';
import { useTheme } from '@/ui/theme/themeContext';
import { CardBack } from './CardBack';

interface CvvInfoModalProps {
  open: boolean;
  setOpen: (isOpen: boolean) => void;
}

const ThumbsUp = () => <FAIcon icon={iconNames.THUMBS_UP} size={20} color={useTheme().colorBGTextHigh} />;

/** Shows where to find the security code of a card. */
export const CvvInfoModal = ({ open, setOpen }: CvvInfoModalProps) => (
  <Dialog
    isVisible={open}
    onCloseModal={() => setOpen(false)}
    title={texts.SAAN_MAKIKITA_ANG_CVV}
    message={texts.CVV_DESCRIPTION_INFO}
    primary={{ label: texts.GOT_IT, iconComponent: ThumbsUp, onPress: () => setOpen(false) }}
    testID="cvv-info"
  >
    <View style={styles.picture}>
      <CardBack />
    </View>
  </Dialog>
);

const styles = { picture: { marginTop: 16 } } as const;
