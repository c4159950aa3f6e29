import { View } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { createStyles } from '@/ui/theme/createStyles';

interface SectionPictureProps {
  /** An illustration, or an icon that stands on a disc. */
  image: string;
  width?: number;
  height?: number;
}

const illustrations: readonly string[] = Object.values(illustrationNames);

export const SectionPicture = ({ image, width = 56, height = 56 }: SectionPictureProps) => {
  const styles = useStyles();
  if (illustrations.includes(image)) return <ZTIcons icon={image} width={width} height={height} />;
  return (
    <View style={[styles.disc, { width, height, borderRadius: width / 2 }]}>
      <FAIcon icon={image} size={width * 0.42} color={styles.icon.color} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.iconLightBG },
  icon: { color: theme.primaryBase },
}));
