import { View } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';

/** What a row is about, at its left. */
export const IconDisc = ({ icon }: { icon: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.disc}>
      <FAIcon icon={icon} size={22} color={styles.icon.color} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  disc: {
    ...Containers.columnCenterCenter,
    flexShrink: 0,
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: theme.iconLightBG,
  },
  icon: { color: theme.lightBGHighlight },
}));
