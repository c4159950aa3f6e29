import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';

interface SupplierLogoProps {
  image?: string;
  size: number;
}

/** The supplier's picture, or a shop icon if there is none. */
export const SupplierLogo = ({ image, size }: SupplierLogoProps) => {
  const styles = useStyles();
  const square = { width: size, height: size };
  return (
    <View style={[styles.frame, square]}>
      {image ? (
        <ZTImage isFastImage source={{ uri: image }} customStyles={square} resizeMode="cover" />
      ) : (
        <FAIcon icon={iconNames.SHOP} size={size * 0.55} color={styles.shop.color} />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  frame: { ...Containers.columnCenterCenter, borderRadius: 8, overflow: 'hidden', backgroundColor: theme.iconLightBG },
  shop: { color: theme.lightBGHighlight },
}));
