import { memo, type ReactNode } from 'react';
import { Modal, type ModalProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { useIsCovered } from '@/core/screenFocus';
import { FocusKeeper } from '@/platform/views/focusKeeper';
import { nameWindow } from '@/platform/views/nameWindow';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { SecondTapGuard } from '@/ui/overlays/SecondTapGuard';
import { Containers } from '@/ui/styles/containers';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

/**
 * The phone's back button calls `onRequestClose`, or else `onCloseModal`. One of them is required, so that the button
 * always closes the dialog. A press outside the dialog's box only calls `onCloseModal`.
 */
export type WayOut =
  | { onCloseModal: () => void; onRequestClose?: () => void }
  | { onCloseModal?: (() => void) | null | false; onRequestClose: () => void };

interface Layer extends Omit<ModalProps, 'visible' | 'onRequestClose'> {
  isVisible?: boolean;
  children?: ReactNode;
  /** Draws the app's standard dialog box around the content. */
  hasContainer?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  containerTestID?: string;
  wrapperStyles?: StyleProp<ViewStyle>;
  /** Called by a press on the dialog box. */
  onPress?: () => void;
  isDisabledOnPress?: boolean;
  activeOpacity?: number;
}

export type ZTModalProps = Layer & WayOut;

const useStyles = createStyles((theme) => ({
  overlay: { ...Containers.columnCenterCenter, flex: 1, backgroundColor: theme.overlay40 },
  box: {
    width: '80%',
    marginHorizontal: 40,
    borderRadius: 12,
    backgroundColor: theme.colorBGTextHigh,
  },
}));

const doNothing = () => {};
/** A layer that can be pressed but isn't a button. Screen readers skip it and read its content. */
const layer = { accessible: false, focusable: false } as const;
const { MODAL, MODAL_CONTENT } = testIdSuffixes.ZT_MODAL;

/** The base of the app's dialogs. It opens a window over the screen. */
export const ZTModal = memo(
  ({
    isVisible = true,
    children,
    hasContainer = false,
    containerStyles,
    containerTestID = MODAL_CONTENT,
    wrapperStyles,
    onCloseModal = doNothing,
    onRequestClose = onCloseModal || doNothing,
    onPress = doNothing,
    isDisabledOnPress = false,
    animationType = 'fade',
    activeOpacity = 0.8,
    ...others
  }: ZTModalProps) => {
    const styles = useStyles();
    const isCovered = useIsCovered();
    const content = hasContainer ? (
      <TouchableOpacity
        {...layer}
        style={[styles.box, containerStyles]}
        onPress={onPress}
        disabled={isDisabledOnPress}
        activeOpacity={1}
        {...getID(containerTestID)}
      >
        {children}
      </TouchableOpacity>
    ) : (
      children
    );
    return (
      <Modal
        transparent
        hardwareAccelerated
        statusBarTranslucent
        navigationBarTranslucent
        visible={isVisible && !isCovered}
        animationType={animationType}
        onRequestClose={onRequestClose}
        {...others}
      >
        <FocusKeeper />
        {onCloseModal ? (
          <TouchableOpacity
            {...layer}
            ref={nameWindow}
            style={[styles.overlay, wrapperStyles]}
            onPress={onCloseModal}
            disabled={isDisabledOnPress}
            activeOpacity={activeOpacity}
            {...getID(MODAL)}
          >
            {content}
          </TouchableOpacity>
        ) : (
          <View ref={nameWindow} style={[styles.overlay, wrapperStyles]}>
            {content}
          </View>
        )}
        <SecondTapGuard />
      </Modal>
    );
  },
);
