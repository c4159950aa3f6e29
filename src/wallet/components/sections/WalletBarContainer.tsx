import type { PropsWithChildren } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { payLandingTestIds as ids } from '@/wallet/testIds';

const height = 146;
/** The height of the golden band that can be seen above the cards. */
const shown = 16;

/** The cards at the top of the pay tab, on a golden band. */
export const WalletBarContainer = ({
  customStyle,
  children,
}: PropsWithChildren<{ customStyle?: StyleProp<ViewStyle> }>) => {
  const styles = useStyles();
  const { warningLight, warningBase } = useTheme();
  const width = Math.min(useWindowDimensions().width, 480);
  return (
    <View style={styles.bar} {...getID(ids.WALLET_BAR_CONTAINER)}>
      <View style={styles.band}>
        <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
          <Rect
            width={244.219}
            height={509.278}
            transform={`matrix(0.275152 -0.961401 -0.961401 -0.275152 ${width + 8} 140.921)`}
            fill={warningLight}
          />
          <Rect
            width={244.219}
            height={436.363}
            transform="matrix(0.426183 0.904637 0.904637 -0.426183 -248 -75.1027)"
            fill={warningBase}
          />
        </Svg>
      </View>
      <View style={[styles.cards, customStyle]}>{children}</View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  bar: { borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden', backgroundColor: theme.surface },
  band: { position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: theme.warningBase },
  cards: { gap: 8, paddingTop: shown, paddingBottom: 14, paddingHorizontal: 14 },
}));
