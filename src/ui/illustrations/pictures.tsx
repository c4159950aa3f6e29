import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';

/** Names of the pictures that the app draws itself, where the server has sent none or one that can't be shown. */
export const imageAssetNames = {
  DEFAULT: 'alingMimraLogo.png',
  DEFAULT_BANNER: 'defaultBanner.png',
} as const;

const styles = StyleSheet.create({
  plate: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F5F1EC' },
  sign: { width: '45%', height: '45%' },
});

/** An empty plate of the kind on which goods are shown. */
const Plate = () => (
  <View style={styles.plate}>
    <FAIcon icon={iconNames.SHOP} color="#B5AEBC" width="100%" height="100%" style={styles.sign} />
  </View>
);

/** Each fills the box that it is given, in the colours of the theme. */
export const pictures: Readonly<Record<string, ComponentType>> = {
  [imageAssetNames.DEFAULT]: Plate,
  [imageAssetNames.DEFAULT_BANNER]: Plate,
};
