import { StyleSheet, View } from 'react-native';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';

/** A tile whose picture is still to come. */
export const WhatsNewTileLoader = () => (
  <View style={styles.tile}>
    <ZTContentLoader height="100%" viewBox="0 0 160 204">
      <ZTRect width="160" height="160" rx="8" />
      <ZTRect y="171" width="160" height="12" rx="4" />
      <ZTRect y="191" width="80" height="11" rx="4" />
    </ZTContentLoader>
  </View>
);

const styles = StyleSheet.create({ tile: { aspectRatio: 160 / 204 } });
