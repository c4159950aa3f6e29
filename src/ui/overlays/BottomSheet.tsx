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
  /** The line by which a dark sheet stands out from what it covers. */
  edgeColor?: ColorValue;
  dragIconColor?: ColorValue;
  dragIconStyle?: StyleProp<ViewStyle>;
  /** The phone's back button or Escape; without it they do what a press on the backdrop does, and close the sheet if it is deaf. */
  onRequestClose?: () => void;
  /** A press on the backdrop, instead of closing. Null: the backdrop is deaf. */
  onClose?: (() => void) | null;
  /** Open, but not to be seen: another screen lies over that of the sheet. */
  isCovered?: boolean;
  /** After every completed close. */
  closeFunction?: () => void;
  /** Room for the phone's own bar under the content, on top of the height. */
  bottomInset?: number;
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
  // Browsers give it the focus when a sheet opens by itself.
  backdrop: { flex: 1, outlineWidth: 0 },
  panel: { width: '100%', maxHeight: '100%', borderWidth: 1, borderBottomWidth: 0, overflow: 'hidden' },
  handleStrip: { width: '100%', alignItems: 'center' },
  handle: { width: 40, height: 6, borderRadius: 3, margin: 10, marginBottom: 0 },
});

/** So far a finger moves before the panel follows it: a list below the finger has taken the touch over by then. */
const slack = 12;

/** A panel that rises from the foot of the screen. Its owner opens and closes it by reference. */
export class BottomSheet extends Component<BottomSheetProps, State> {
  state: State = { isShown: false, height: this.props.height };

  /** How far the panel stands below its open place. */
  private readonly offset = new Animated.Value(this.props.height);
  /** The last call of show or close: an older closing that it cut short must not hide the sheet. */
  private lastCall = 0;
  private readonly memory = new Map<string, unknown>();

  private readonly drag = PanResponder.create({
    // On a phone, whoever takes a touch at its start keeps it from the lists inside.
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
    // Else older phones take the first press on a choice for one that closes the keyboard of a field below.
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
    // Its way up may have been cut short.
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
          {/* The window of a sheet keeps its size while the phone's keyboard is up. */}
          {/* A browser gives a touch on the upper edge of the panel to what can be pressed above it. */}
          <AboveKeyboard style={styles.window} {...(draggable && this.drag.panHandlers)}>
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
              <SheetMemory value={this.memory}>{children}</SheetMemory>
            </Animated.View>
          </AboveKeyboard>
          <SecondTapGuard />
        </View>
      </Modal>
    );
  }
}
