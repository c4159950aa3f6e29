import { Component, type ReactNode } from 'react';
import {
  Animated,
  type ColorValue,
  Keyboard,
  Modal,
  PanResponder,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { FocusKeeper } from '@/platform/views/focusKeeper';
import { ListBoundary } from '@/platform/views/listBoundary';
import { nameWindow } from '@/platform/views/nameWindow';
import { isInScroller } from '@/platform/views/scrollers';
import { Pressable } from '@/ui/buttons/pressables';
import { AboveKeyboard } from '@/ui/components/AboveKeyboard';
import { easing, useNativeDriver } from '@/ui/styles/motion';
import { getID } from '@/ui/testIds';
import { SecondTapGuard } from './SecondTapGuard';
import { SheetMemory } from './sheetState';

export interface BottomSheetProps {
  height: number;
  radius?: number;
  hasDraggableIcon?: boolean;
  draggable?: boolean;
  backgroundColor?: ColorValue;
  sheetBackgroundColor?: ColorValue;
  /** The colour of the line that separates a dark sheet from the screen behind it. */
  edgeColor?: ColorValue;
  dragIconColor?: ColorValue;
  dragIconStyle?: StyleProp<ViewStyle>;
  /**
   * Called by the phone's back button and by the Escape key. If it is missing, they call `onClose`. If `onClose` is
   * null, they close the sheet.
   */
  onRequestClose?: () => void;
  /** Called by a press on the backdrop. It has to close the sheet itself. If this is null, the press does nothing. */
  onClose?: (() => void) | null;
  /** Hides the open sheet while another screen covers the sheet's own screen. */
  isCovered?: boolean;
  /** Called each time the sheet has closed. */
  closeFunction?: () => void;
  /**
   * The height of the phone's own bar at the bottom of the screen. The sheet becomes higher by this height, so that the
   * bar doesn't cover the content.
   */
  bottomInset?: number;
  /** The height of the phone's status bar. With an open keyboard, the sheet may need all the space below it. */
  topInset?: number;
  testID?: string;
  children?: ReactNode;
}

interface State {
  isShown: boolean;
  height: number;
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  free: { flex: 1 },
  // If a sheet opens without a press, browsers focus the backdrop. Hide the outline that they draw around it.
  backdrop: { flex: 1, outlineWidth: 0 },
  panel: { width: '100%', maxHeight: '100%', borderWidth: 1, borderBottomWidth: 0, overflow: 'hidden' },
  handleStrip: { width: '100%', alignItems: 'center' },
  handle: { width: 40, height: 6, borderRadius: 3, margin: 10, marginBottom: 0 },
});

/**
 * The panel follows the finger only after it has moved this far. Until then, a list inside can take the touch and
 * scroll.
 */
const slack = 12;

/** A panel that opens from the bottom of the screen. The caller opens and closes it by `ref`. */
export class BottomSheet extends Component<BottomSheetProps, State> {
  state: State = { isShown: false, height: this.props.height };

  /** How far the panel is below its open position. */
  private readonly offset = new Animated.Value(this.props.height);
  /**
   * Counts the calls of `show` and `close`. If `show` is called while the sheet is closing, the count changes. `close`
   * then knows that the sheet has to stay open.
   */
  private lastCall = 0;
  private readonly memory = new Map<string, unknown>();

  private readonly drag = PanResponder.create({
    // Start the drag when the finger moves, and not at the touch. Otherwise, lists inside couldn't scroll on a phone.
    onMoveShouldSetPanResponder: (touch, { dx, dy }) => dy > slack && dy > Math.abs(dx) && !isInScroller(touch),
    onPanResponderMove: (_, { dy }) => {
      if (dy > 0) this.offset.setValue(dy);
    },
    onPanResponderRelease: (_, { dy }) => {
      if (dy > this.dragHeight / 3) this.close();
      else this.settle();
    },
    onPanResponderTerminate: () => this.settle(),
  });
  private readonly dragHeight = this.props.height;

  show = () => {
    const { height } = this.props;
    // A field behind the sheet may have opened the keyboard, so close the keyboard now. Otherwise, on an older phone,
    // the first press in the sheet would only close the keyboard.
    if (!this.state.isShown && Platform.OS !== 'web') Keyboard.dismiss();
    this.lastCall++;
    const growth = this.state.isShown ? height - this.state.height : this.total(height);
    if (growth > 0) this.offset.setValue(growth);
    this.setState({ isShown: true, height });
    this.slide(0, 300);
  };

  close = () => {
    const call = ++this.lastCall;
    this.slide(this.total(this.state.height), 400, () => {
      if (call !== this.lastCall) return;
      this.setState({ isShown: false });
      this.memory.clear();
      this.props.closeFunction?.();
    });
  };

  componentDidUpdate(before: BottomSheetProps) {
    // The sheet may have been covered while it was opening. So move it to its open position now.
    if (before.isCovered && !this.props.isCovered && this.state.isShown) this.settle();
  }

  setHeight = (height: number) => this.setState({ height });

  private total = (height: number) => height + (this.props.bottomInset ?? 0);

  private slide(toValue: number, duration: number, onEnd?: () => void) {
    Animated.timing(this.offset, { toValue, duration, easing, useNativeDriver }).start(onEnd);
  }

  private settle() {
    Animated.spring(this.offset, { toValue: 0, useNativeDriver }).start();
  }

  render() {
    const {
      radius = 10,
      hasDraggableIcon = false,
      draggable = true,
      backgroundColor,
      sheetBackgroundColor,
      edgeColor = 'transparent',
      dragIconColor,
      dragIconStyle,
      onClose = this.close,
      onRequestClose = onClose ?? this.close,
      bottomInset,
      topInset,
      isCovered = false,
      testID,
      children,
    } = this.props;
    if (!this.state.isShown) return null;
    const height = this.total(this.state.height);
    const backdrop = {
      backgroundColor: backgroundColor || '#25252599',
      opacity: this.offset.interpolate({ inputRange: [0, height], outputRange: [1, 0], extrapolate: 'clamp' }),
    };
    return (
      <Modal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        visible={!isCovered}
        onRequestClose={() => onRequestClose()}
      >
        <View ref={nameWindow} style={styles.free}>
          <FocusKeeper />
          <Animated.View style={[StyleSheet.absoluteFill, backdrop]} />
          {/* The keyboard covers the lower part of the sheet's window, so the content has to move up. */}
          {/* Listen for drags on this view, which contains the panel and the backdrop. In a browser, a touch on the
              panel's upper edge goes to the backdrop, so the panel alone wouldn't notice it. */}
          <AboveKeyboard
            closesKeyboard
            ownInset={bottomInset}
            style={[styles.window, { paddingTop: topInset }]}
            {...(draggable && this.drag.panHandlers)}
          >
            <Pressable
              accessible={false}
              focusable={false}
              style={styles.backdrop}
              onPress={onClose}
              disabled={!onClose}
              testID="bottom-sheet-backdrop"
            />
            <Animated.View
              accessibilityViewIsModal
              style={[
                styles.panel,
                {
                  height,
                  paddingBottom: bottomInset,
                  borderTopLeftRadius: radius,
                  borderTopRightRadius: radius,
                  borderColor: edgeColor,
                  backgroundColor: sheetBackgroundColor || '#F3F3F3',
                  transform: [{ translateY: this.offset }],
                },
              ]}
              {...getID(testID)}
            >
              {hasDraggableIcon ? (
                <View style={styles.handleStrip}>
                  <View style={[styles.handle, { backgroundColor: dragIconColor || '#A3A3A3' }, dragIconStyle]} />
                </View>
              ) : null}
              <SheetMemory value={this.memory}>
                <ListBoundary>{children}</ListBoundary>
              </SheetMemory>
            </Animated.View>
          </AboveKeyboard>
          <SecondTapGuard />
        </View>
      </Modal>
    );
  }
}
