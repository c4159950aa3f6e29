import { type ReactNode, type Ref, useContext } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { useIsCovered } from '@/core/screenFocus';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { useOwnRef } from '@/ui/hooks/useOwnRef';
import { FAIcon } from '@/ui/icons/FAIcon';
import { calculatedDimensions, scaledWithText } from '@/ui/styles/dimensions';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { closeBottomSheetByRef } from './bottomSheetHelpers';

export interface ZTBottomSheetProps
  extends Omit<
    BottomSheetProps,
    'height' | 'bottomInset' | 'topInset' | 'isCovered' | 'draggable' | 'onClose' | 'closeFunction'
  > {
  ref?: Ref<BottomSheet>;
  /**
   * Despite its name, this is the height for the normal text size. With larger text, the sheet is higher, up to 90% of
   * the window.
   */
  maxHeight?: number;
  /** Keeps the same height for every text size. Use this for a keypad, or if the height was measured. */
  keepsHeight?: boolean;
  /** The sheet has no handle and no cross, and can't be dragged. Its content must close it. */
  isBare?: boolean;
  isDraggable?: boolean;
  backgroundColor?: ColorValue;
  sheetBackgroundColor?: ColorValue;
  /** Called each time the sheet has closed. */
  onVisibilityUpdateCallback?: () => void;
  /** Called by a press on the backdrop. It has to close the sheet itself. If this is null, the press does nothing. */
  onBackgroundClose?: (() => void) | null;
  /** Only works for sheets that can't be dragged. */
  showCloseButton?: boolean;
  closeButtonStyle?: StyleProp<ViewStyle>;
  closeButtonID?: string;
  children?: ReactNode;
}

const halfWindow = calculatedDimensions('window', 'height', 0.5) || 600;

/** The sheet grows with the text size, but a part of the screen behind it stays visible. */
const roomy = (height: number) =>
  Math.max(height, Math.min(scaledWithText(height), calculatedDimensions('window', 'height', 0.9)));

const styles = StyleSheet.create({ closeButton: { position: 'absolute', top: 24, left: 24, zIndex: 1 } });

/** The app's bottom sheet. `showBottomSheetByRef` and `closeBottomSheetByRef` open and close it. */
export const ZTBottomSheet = ({
  ref,
  isBare = false,
  hasDraggableIcon = !isBare,
  maxHeight = halfWindow,
  keepsHeight = false,
  isDraggable = !isBare,
  backgroundColor,
  sheetBackgroundColor,
  onVisibilityUpdateCallback,
  onBackgroundClose,
  radius = 24,
  showCloseButton = !isBare,
  closeButtonStyle,
  closeButtonID,
  children,
  ...others
}: ZTBottomSheetProps) => {
  const theme = useTheme();
  const insets = useContext(SafeAreaInsetsContext);
  const sheet = useOwnRef(ref);
  return (
    <BottomSheet
      dragIconColor={theme.borderPrimary}
      edgeColor={theme.borderPrimary}
      {...others}
      ref={sheet}
      height={keepsHeight ? maxHeight : roomy(maxHeight)}
      bottomInset={insets?.bottom}
      topInset={insets?.top}
      isCovered={useIsCovered()}
      hasDraggableIcon={hasDraggableIcon}
      draggable={isDraggable}
      backgroundColor={backgroundColor || theme.overlay40}
      sheetBackgroundColor={sheetBackgroundColor || theme.surface}
      closeFunction={onVisibilityUpdateCallback}
      onClose={onBackgroundClose}
      radius={radius}
    >
      {children}
      {!isDraggable && showCloseButton ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLOSE}
          hitSlop={12}
          style={[styles.closeButton, closeButtonStyle]}
          onPress={() => closeBottomSheetByRef(sheet, 500)}
          {...getID(closeButtonID)}
        >
          <FAIcon icon={iconNames.CLOSE} size={20} color={theme.textMid} />
        </TouchableOpacity>
      ) : null}
    </BottomSheet>
  );
};
