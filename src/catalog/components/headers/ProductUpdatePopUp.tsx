import { useEffect, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { texts } from '@/catalog/texts';
import { useShared } from '@/core/state/sharedContext';
import { DataContext } from '@/goods/state/dataContext';
import { followConnection } from '@/platform/device/network';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

/** The delay before the "offline" message. A phone that wakes up needs a moment to find its network. */
const patience = 1000;

/** Tells the owner that prices may be old, or that new prices are loading. */
export const ProductUpdatePopUp = () => {
  const theme = useTheme();
  const styles = useStyles();
  const [isOffline, setIsOffline] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const isLoading = useShared(DataContext, ({ getProductsLoading }) => getProductsLoading);
  useEffect(() => followConnection((isConnected) => setIsOffline(!isConnected)), []);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), patience);
    return () => clearTimeout(timer);
  }, []);

  if (isOffline && isReady)
    return (
      <View style={[styles.bar, styles.offline]}>
        <Text style={styles.text}>{texts.OFFLINE_GO_ONLINE_FOR_LATEST_PRICES}</Text>
      </View>
    );
  return isLoading ? (
    <View style={styles.passing}>
      <View style={styles.bar}>
        <ActivityIndicator size={12} color={theme.colorBGTextHigh} />
        <Text style={styles.text}>{texts.LOADING_ANG_PRESYO}</Text>
      </View>
    </View>
  ) : null;
};

const useStyles = createStyles((theme) => ({
  // This bar disappears soon, so it must not move the content below it.
  passing: { height: 0, zIndex: 1, pointerEvents: 'none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 24,
    paddingVertical: 4,
    backgroundColor: theme.accentDark,
  },
  offline: { backgroundColor: theme.darkWarning },
  text: { ...Typography.mediumText, marginLeft: 8, fontSize: 10, lineHeight: 14, color: theme.colorBGTextHigh },
}));
