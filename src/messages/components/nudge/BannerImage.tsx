import { ZTImage } from '@/ui/components/ZTImage';
import { createStyles } from '@/ui/theme/createStyles';

interface BannerImageProps {
  /** The picture's URL. */
  bannerImage?: string;
}

export const BannerImage = ({ bannerImage }: BannerImageProps) => {
  const styles = useStyles();
  return bannerImage ? (
    <ZTImage source={{ uri: bannerImage }} resizeMode="cover" customStyles={styles.picture} />
  ) : null;
};

const useStyles = createStyles(() => ({
  picture: { width: '100%', height: 58, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
}));
