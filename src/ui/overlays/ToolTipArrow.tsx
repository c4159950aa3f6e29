import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

const turns = { up: '0deg', right: '90deg', down: '180deg', left: '270deg' } as const;

interface ToolTipArrowProps {
  /** The direction in which the arrow points. */
  direction?: keyof typeof turns;
  /** To change the colour of the arrow, set `borderBottomColor`. */
  toolTipArrowStyles?: StyleProp<ViewStyle>;
}

/** The triangle between a bubble and the element that it explains. */
export const ToolTipArrow = ({ direction = 'down', toolTipArrowStyles }: ToolTipArrowProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.arrow, { transform: [{ rotate: turns[direction] ?? turns.down }] }, toolTipArrowStyles]} />
  );
};

const useStyles = createStyles((theme) => ({
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 12,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: theme.colorBGTextHigh,
  },
}));
