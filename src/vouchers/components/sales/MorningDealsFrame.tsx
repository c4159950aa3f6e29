import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';

interface MorningDealsFrameProps {
  title: string;
  boltColor: string;
  /** Shown beside the title. */
  aside: ReactNode;
  /** Shown in a row that scrolls. */
  tiles: ReactNode;
  /** Shown below the tiles. */
  children?: ReactNode;
  onEnter: () => void;
  /** The margins around the banner. If there are no deals, they disappear together with the banner. */
  style?: StyleProp<ViewStyle>;
}

/** The frame of the banners for the early-morning deals. The deals may be open or start later. */
export const MorningDealsFrame = ({
  title,
  boltColor,
  aside,
  tiles,
  children,
  onEnter,
  style,
}: MorningDealsFrameProps) => {
  const styles = useStyles();
  return (
    <InViewport onEnter={onEnter} style={[styles.banner, style]}>
      <View style={styles.header}>
        <View style={styles.bolt}>
          <FAIcon icon="bolt" size={14} color={boltColor} />
        </View>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {aside}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {tiles}
      </ScrollView>
      {children}
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  banner: { ...cardEdge(theme), paddingVertical: 12, backgroundColor: theme.surface },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 4,
    marginBottom: 8,
    paddingHorizontal: 12,
  },
  // The yellow icon is hard to see on a light background, so it has a dark circle.
  bolt: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: theme.grayscaleBlack,
  },
  title: { ...Typography.boldText, flexGrow: 1, flexShrink: 1, fontSize: 15, lineHeight: 20, color: theme.textHigh },
  tiles: { gap: 8, paddingHorizontal: 12 },
}));
