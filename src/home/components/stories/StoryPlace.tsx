import { View } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

/** A placeholder for a story that is loading. It is as high as a story with a short name. */
export const StoryPlace = () => {
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      <View style={styles.picture} />
      <View style={styles.name} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { flex: 1, alignItems: 'center' },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: theme.accentBase },
  name: { width: 44, height: 8, marginTop: 15, marginBottom: 3, borderRadius: 4, backgroundColor: theme.accentBase },
}));
