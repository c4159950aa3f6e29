import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

const build = (theme: Palette) =>
  ({
    ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.surface },
    loader: { color: theme.primaryBase },
  }) as const;

const patience = 250;

/** An empty page first: most screens are there before anyone would read a loader. */
export const ScreenWaiting = () => {
  const styles = useStyles(build);
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.ground}>{isLong && <ActivityIndicator size="large" color={styles.loader.color} />}</View>;
};
