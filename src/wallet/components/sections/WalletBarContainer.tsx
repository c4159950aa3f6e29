import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The cards over the top of the pay tab. */
export const WalletBarContainer = (_props: PropsWithChildren<{ customStyle?: StyleProp<ViewStyle> }>) => null;
