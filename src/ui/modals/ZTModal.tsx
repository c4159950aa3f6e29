import { memo, type ReactNode } from 'react';
import {
  Modal,
  type ModalProps,
  type StyleProp,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { Pixel } from '@/ui/styles/pixel';
import { getID, testIdSuffixes } from '@/ui/testIds';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

export interface ZTModalProps extends Omit<ModalProps, 'visible'> {
  isVisible?: boolean;
  children?: ReactNode;
  /** Puts the content in the kit's dialog box. */
  hasContainer?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
  /** A press on the overlay. Null or false: the overlay takes no presses. */
  onCloseModal?: (() => void) | null | false;
  /** A press on the dialog box. */
  onPress?: () => void;
  isDisabledOnPress?: boolean;
  activeOpacity?: number;
}

const build = (theme: Palette) => ({
  overlay: { ...Containers.columnCenterCenter, flex: 1, backgroundColor: theme.overlay40 },
  box: {
    width: '80%' as const,
    marginHorizontal: Pixel(40),
    borderRadius: Pixel(12),
    backgroundColor: theme.colorBGTextHigh,
  },
});

const doNothing = () => {};

/** The window over the screen in which the app's dialogs are drawn. */
export const ZTModal = memo(
  ({
    isVisible = true,
    children,
    hasContainer = false,
    containerStyles,
    wrapperStyles,
    onCloseModal = doNothing,
    onPress = doNothing,
    isDisabledOnPress = false,
    animationType = 'fade',
    activeOpacity = 0.8,
    ...others
  }: ZTModalProps) => {
    const styles = useStyles(build);
    const { MODAL, MODAL_CONTENT } = testIdSuffixes.ZT_MODAL;
    const content = hasContainer ? (
      <TouchableWithoutFeedback onPress={onPress} disabled={isDisabledOnPress} {...getID(MODAL_CONTENT)}>
        <View style={[styles.box, containerStyles]}>{children}</View>
      </TouchableWithoutFeedback>
    ) : (
      children
    );
    return (
      <Modal transparent visible={isVisible} animationType={animationType} {...others}>
        {onCloseModal ? (
          <TouchableOpacity
            style={[styles.overlay, wrapperStyles]}
            onPress={onCloseModal}
            disabled={isDisabledOnPress}
            activeOpacity={activeOpacity}
            {...getID(MODAL)}
          >
            {content}
          </TouchableOpacity>
        ) : (
          <View style={[styles.overlay, wrapperStyles]}>{content}</View>
        )}
      </Modal>
    );
  },
);
