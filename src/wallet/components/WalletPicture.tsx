import { StyleSheet, View } from 'react-native';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { createStyles } from '@/ui/theme/createStyles';

/** A wallet with coins around it, on a coloured background. */
export const WalletPicture = ({ size = 130 }: { size?: number }) => {
  const styles = useStyles();
  const coin = (share: number) => ({ width: Math.round(size * share), height: Math.round(size * share) });
  return (
    <View style={{ width: size * 1.6, height: size }} aria-hidden>
      <View style={[styles.disc, { width: size * 1.2, height: size * 1.2, borderRadius: size, left: size * 0.2 }]} />
      <View style={[StyleSheet.absoluteFill, styles.middle]}>
        <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={size} height={size} />
      </View>
      <View style={[styles.coin, { left: 0, bottom: size * 0.02 }]}>
        <ZTIcons icon={illustrationNames.ZT_COIN} {...coin(0.26)} iconStyle={styles.flush} />
      </View>
      <View style={[styles.coin, { right: size * 0.04, bottom: size * 0.02 }]}>
        <ZTIcons icon={illustrationNames.ZT_COIN} {...coin(0.18)} iconStyle={styles.flush} />
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  disc: { position: 'absolute', top: 0, backgroundColor: theme.accentBase },
  middle: { alignItems: 'center', justifyContent: 'center' },
  coin: { position: 'absolute' },
  flush: { marginBottom: 0 },
}));
