import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ToolTipArrow } from '@/ui/overlays/ToolTipArrow';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';

interface CalloutProps {
  children: ReactNode;
  /** The direction in which the box points. */
  points: 'up' | 'down';
  onPress?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
}

/** A box with a few words that points at something. */
export const Callout = ({ children, points, onPress, containerStyles, wrapperStyles }: CalloutProps) => {
  const styles = useStyles();
  const arrow = <ToolTipArrow direction={points} toolTipArrowStyles={[styles.arrow, styles[points]]} />;
  return (
    <View style={wrapperStyles}>
      {points === 'up' && arrow}
      <TouchableOpacity
        style={[styles.box, onPress && styles.pressed, containerStyles]}
        onPress={onPress}
        disabled={!onPress}
        activeOpacity={0.8}
        accessibilityRole={onPress ? 'button' : 'none'}
      >
        {children}
      </TouchableOpacity>
      {points === 'down' && arrow}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  box: {
    ...Containers.rowStartCenter,
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: theme.highlight,
  },
  pressed: { minHeight: 44 },
  arrow: { borderBottomColor: theme.highlight },
  up: { alignSelf: 'flex-start', marginLeft: 24 },
  down: { alignSelf: 'flex-end', marginRight: 24 },
}));
