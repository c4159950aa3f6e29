import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Modal, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { useIsCovered } from '@/core/screenFocus';
import { FocusKeeper } from '@/platform/views/focusKeeper';
import type { Place } from '@/platform/views/place';
import { readPlace } from '@/platform/views/readPlace';
import { Pressable } from '@/ui/buttons/pressables';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { ToolTipArrow } from './ToolTipArrow';

export interface WalkthroughTooltipProps {
  /** The element that the tooltip explains. It stays bright while the rest of the screen is dimmed. */
  children: ReactNode;
  isVisible?: boolean;
  content?: ReactNode;
  onClose?: () => void;
  placement?: 'above' | 'below';
  bubbleStyle?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ViewStyle>;
  backgroundStyle?: StyleProp<ViewStyle>;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const gap = 14;
/**
 * The height that the bubble needs above or below the element. If the side that `placement` names has less room, the
 * bubble goes to the other side.
 */
const leastRoom = 120;

/** Places the bubble at the left, in the middle or at the right of the window. `x` is the middle of the element. */
const sideOf = (x: number, width: number) => {
  if (x < width / 3) return 'flex-start';
  return x > (width * 2) / 3 ? 'flex-end' : 'center';
};

/** Explains one element in a bubble with an arrow, over the dimmed screen. */
export const WalkthroughTooltip = ({
  children,
  isVisible = false,
  content,
  onClose,
  placement = 'below',
  bubbleStyle,
  arrowStyle,
  backgroundStyle,
  childrenWrapperStyle,
  testID = 'tooltip',
}: WalkthroughTooltipProps) => {
  const styles = useStyles();
  const window = useWindowDimensions();
  const isCovered = useIsCovered();
  const element = useRef<View>(null);
  const [place, setPlace] = useState<Place>();
  useLayoutEffect(() => {
    if (isVisible) readPlace(element.current, setPlace);
    else setPlace(undefined);
  }, [isVisible]);

  const { x = 0, y = 0, width = 0, height = 0 } = place ?? {};
  const middle = x + width / 2;
  const isBelow = placement === 'below' ? window.height - y - height > leastRoom : y < leastRoom;
  const bubble = (
    <Pressable
      accessible={false}
      focusable={false}
      style={[styles.bubble, bubbleStyle]}
      onPress={onClose}
      {...getID(`${testID}-bubble`)}
    >
      {content}
    </Pressable>
  );
  return (
    <>
      <View ref={element} collapsable={false}>
        {children}
      </View>
      {place && (
        <Modal transparent visible={!isCovered} animationType="fade" onRequestClose={onClose}>
          <FocusKeeper />
          <Pressable
            style={[styles.background, backgroundStyle]}
            onPress={onClose}
            focusable={false}
            accessibilityRole="button"
            accessibilityLabel={appStrings.CLOSE}
            {...getID(`${testID}-background`)}
          />
          <View
            style={[
              styles.element,
              { left: place.x, top: place.y, width: place.width, height: place.height },
              childrenWrapperStyle,
            ]}
          >
            {children}
          </View>
          <View
            style={[
              styles.row,
              { alignItems: sideOf(middle, window.width) },
              // Don't compute `bottom` from `window.height`, because this height may leave out the phone's lower bar.
              isBelow ? { top: place.y + place.height + gap } : { top: 0, height: place.y - gap },
            ]}
          >
            {bubble}
          </View>
          <View
            style={[
              styles.arrow,
              {
                left: middle - 10,
                top: isBelow ? place.y + place.height + gap - 12 : place.y - gap,
              },
            ]}
          >
            <ToolTipArrow direction={isBelow ? 'up' : 'down'} toolTipArrowStyles={arrowStyle} />
          </View>
        </Modal>
      )}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  background: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: theme.modalOpacityBackground,
  },
  element: { position: 'absolute', borderRadius: 12, backgroundColor: theme.surface, pointerEvents: 'none' },
  row: { position: 'absolute', left: 14, right: 14, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  bubble: { maxWidth: '100%', padding: 14, borderRadius: 12, backgroundColor: theme.colorBGTextHigh },
  arrow: { position: 'absolute', pointerEvents: 'none' },
}));
