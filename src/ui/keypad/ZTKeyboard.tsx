import type { ReactNode, Ref } from 'react';
import { type ColorValue, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TOPUP_AMOUNTS } from '@/contract/topUps';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { useOwnRef } from '@/ui/hooks/useOwnRef';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';
import { ZTKeypad, type ZTKeypadProps } from './ZTKeypad';

type Amount = (typeof TOPUP_AMOUNTS)[number];

// Not `opacity: 0`, because Android's screen reader skips such text.
const unseen = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' } as const;

interface ZTKeyboardProps extends Pick<ZTKeypadProps, 'onKeyPress' | 'hasDecimals' | 'disabled'> {
  sheetRef: Ref<BottomSheet>;
  /**
   * The typed value, and what is wrong with it. Screen readers say it after each key, because they can't read the field
   * under the sheet.
   */
  spoken: string;
  maxHeight?: number;
  onAmountBarPress?: (amount: Amount) => void;
  /** Called when the owner has closed the sheet by a press outside it. */
  onKeypadClose?: () => void;
  showRecommendedAmounts?: boolean;
  showCloseButton?: boolean;
  /** The caller's own content, above the preset amounts. */
  renderAvoidingViewContent?: () => ReactNode;
  keyboardStyles?: StyleProp<ViewStyle>;
  keyPadStyles?: StyleProp<ViewStyle>;
  testId?: string;
  amountBarBackground?: ColorValue;
  amountBackground?: ColorValue;
  amountTextColor?: ColorValue;
  bubblePadding?: number;
}

/** The app's number keys in a sheet, with preset amounts, in place of the phone's keyboard. */
export const ZTKeyboard = ({
  sheetRef,
  spoken,
  maxHeight = 300,
  onKeyPress,
  onAmountBarPress,
  onKeypadClose,
  showRecommendedAmounts = true,
  hasDecimals,
  disabled = false,
  showCloseButton = false,
  renderAvoidingViewContent,
  keyboardStyles,
  keyPadStyles,
  testId,
  amountBarBackground,
  amountBackground,
  amountTextColor,
  bubblePadding,
}: ZTKeyboardProps) => {
  const theme = useTheme();
  const sheet = useOwnRef(sheetRef);
  const bar = {
    padding: 10,
    paddingHorizontal: bubblePadding || 8,
    backgroundColor: amountBarBackground || theme.highlight,
  };
  const chip: ViewStyle = {
    ...Containers.columnCenterCenter,
    flexGrow: 1,
    minHeight: 44,
    borderRadius: 22,
    paddingHorizontal: 6,
    backgroundColor: amountBackground || theme.colorBGTextHigh,
  };
  const chipText = { ...Typography.semiBoldText, fontSize: 14, color: amountTextColor || theme.lightBGMid };
  return (
    <ZTBottomSheet
      ref={sheet}
      maxHeight={maxHeight}
      keepsHeight
      radius={1}
      hasDraggableIcon={false}
      isDraggable={false}
      backgroundColor={theme.overlay}
      showCloseButton={showCloseButton}
      onBackgroundClose={() => {
        closeBottomSheetByRef(sheet);
        onKeypadClose?.();
      }}
    >
      <View style={[{ height: maxHeight, backgroundColor: theme.surface }, keyboardStyles]}>
        <Text accessibilityLiveRegion="polite" style={unseen}>
          {spoken}
        </Text>
        {renderAvoidingViewContent?.()}
        {showRecommendedAmounts ? (
          <View style={bar}>
            <View style={[Containers.rowAroundCenter, { width: '100%', gap: 8 }]}>
              {TOPUP_AMOUNTS.map((amount) => (
                <ZTButton
                  key={amount}
                  label={String(amount)}
                  isDisabled={disabled}
                  buttonStyles={chip}
                  textStyles={chipText}
                  onPress={() => onAmountBarPress?.(amount)}
                  buttonTestID={`${testId ?? ''}amount-${amount}`}
                />
              ))}
            </View>
          </View>
        ) : null}
        <ZTKeypad
          onKeyPress={onKeyPress}
          hasDecimals={hasDecimals}
          disabled={disabled}
          customKeyboardStyles={keyPadStyles}
          testID={testId}
        />
      </View>
    </ZTBottomSheet>
  );
};
