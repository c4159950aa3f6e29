import { type PropsWithChildren, useMemo } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { isBarHidden } from './BottomNav';

/** The bar keeps clear of the phone's lower edge, so the screens above it need not do so again. */
export const AboveBar = ({ children }: PropsWithChildren) => {
  const insets = useSafeAreaInsets();
  const isHidden = useSelector(isBarHidden);
  const own = useMemo(() => (isHidden ? insets : { ...insets, bottom: 0 }), [insets, isHidden]);
  return <SafeAreaInsetsContext.Provider value={own}>{children}</SafeAreaInsetsContext.Provider>;
};
