import { View } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { IconReference } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';

interface IconDiscProps {
  icon: IconReference;
  size: number;
  iconSize?: number;
  iconId?: string;
}

/** An orange icon on a light disc. */
export const IconDisc = ({ icon, size, iconSize = size / 2, iconId }: IconDiscProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
      <FAIcon icon={icon} size={iconSize} color={styles.icon.color} iconId={iconId} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  disc: { ...Containers.columnCenterCenter, backgroundColor: theme.iconLightBG },
  icon: { color: theme.primaryBase },
}));
