import { type ReactNode, useEffect, useRef } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { customStyles } from '@/ui/styles/customStyles';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';

interface Timing {
  /** Reports once how long the sheet took to become usable. */
  isShouldRunTTI?: boolean;
  ttiStartTimeRef?: { readonly current: number | null | undefined } | null;
  componentName?: string;
  service?: string;
  provider?: string;
}

interface ConfirmSheetContentProps extends Timing {
  headerText?: string;
  headerStyle?: StyleProp<TextStyle>;
  content?: ReactNode;
  contentStyle?: StyleProp<TextStyle>;
  onContentLayout?: (event: LayoutChangeEvent) => void;
  /** The caller's own content, under the text. */
  renderContent?: () => ReactNode;
  /** Without a text, there is no button. */
  primaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  primaryButtonStyle?: ViewStyle;
  primaryButtonDisableState?: boolean;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  secondaryButtonStyle?: ViewStyle;
  /** Despite its name, the font size of both buttons. */
  buttonText?: number;
  /** Vertical padding of both buttons. */
  buttonBackgroundPadding?: number;
  buttonsContainerStyle?: StyleProp<ViewStyle>;
  buttonCaptionText?: string;
  buttonCaptionStyle?: StyleProp<TextStyle>;
  renderButtonCaptionText?: () => ReactNode;
  /** The content is at least `maxSnap - minSnap` high. */
  maxSnap?: number;
  minSnap?: number;
  marginBottom?: number;
  showXMark?: boolean;
  onXMarkPress?: () => void;
  /** Despite its name, this only shows a back arrow in place of the cross. */
  isFromBottomSheet?: boolean;
  xMarkSize?: number;
  headerContainerStyles?: StyleProp<ViewStyle>;
  showSeparator?: boolean;
  /** Prefix of the test ids. */
  confirmSheetId?: string;
}

const useTiming = ({ isShouldRunTTI, ttiStartTimeRef, componentName, service, provider }: Timing) => {
  const isReported = useRef(false);
  // Run this effect after each render, because the caller may set the start time later.
  useEffect(() => {
    const startTime = ttiStartTimeRef?.current;
    if (isReported.current || !isShouldRunTTI || !startTime) return;
    isReported.current = true;
    const { currentScreen, previousScreen } = screenHistory();
    callTTIEvent({
      current_screen_name: currentScreen,
      previousScreenName: previousScreen,
      componentName,
      startTime,
      service,
      provider,
    });
  });
};

/** The body of a sheet that asks for a decision. */
export const ConfirmSheetContent = ({
  headerText,
  headerStyle,
  content,
  contentStyle,
  onContentLayout,
  renderContent,
  primaryButtonText = '',
  onPrimaryButtonPress,
  primaryButtonStyle,
  primaryButtonDisableState = false,
  secondaryButtonText = '',
  onSecondaryButtonPress,
  secondaryButtonStyle,
  buttonText = 15,
  buttonBackgroundPadding = 12,
  buttonsContainerStyle,
  buttonCaptionText = '',
  buttonCaptionStyle,
  renderButtonCaptionText,
  maxSnap = 356,
  minSnap = 0,
  marginBottom = 32,
  showXMark = false,
  onXMarkPress,
  isFromBottomSheet = false,
  xMarkSize = 17,
  headerContainerStyles,
  showSeparator = false,
  confirmSheetId = '',
  isShouldRunTTI = false,
  ttiStartTimeRef = null,
  componentName = '',
  service = '',
  provider = '',
}: ConfirmSheetContentProps) => {
  const appTheme = useTheme();
  useTiming({ isShouldRunTTI, ttiStartTimeRef, componentName, service, provider });
  const id = (name: string) => `${confirmSheetId}-${name}`;
  const dress = (background: string, color: string, own?: ViewStyle) => ({
    buttonStyles: customStyles.largeButton.buttonStyles({
      appTheme,
      customStyles: { backgroundColor: background, paddingVertical: buttonBackgroundPadding, ...own },
    }),
    textStyles: customStyles.largeButton.textStyles({ appTheme, customStyles: { color, fontSize: buttonText } }),
  });
  return (
    <View style={{ flexGrow: 1, minHeight: maxSnap - minSnap, backgroundColor: appTheme.surface }}>
      {showXMark ? (
        <View style={[styles.header, styles.headerSpace, headerContainerStyles]}>
          <TouchableOpacity
            style={styles.xMark}
            hitSlop={14}
            onPress={onXMarkPress}
            accessibilityRole="button"
            accessibilityLabel={isFromBottomSheet ? appStrings.BACK : appStrings.CLOSE}
            {...getID(id(iconNames.XMARK))}
          >
            <FAIcon
              icon={isFromBottomSheet ? iconNames.ARROW_LEFT : iconNames.XMARK}
              size={xMarkSize}
              color={appTheme.textMid}
            />
          </TouchableOpacity>
          {headerText ? (
            <View style={styles.headerText}>
              <Text style={headerStyle} {...getID(id(headerText))}>
                {headerText}
              </Text>
            </View>
          ) : null}
        </View>
      ) : null}
      {!showXMark && headerText ? (
        <View style={styles.headerSpace}>
          <Text style={headerStyle}>{headerText}</Text>
        </View>
      ) : null}
      {content ? (
        <Text style={contentStyle} onLayout={onContentLayout}>
          {content}
        </Text>
      ) : null}
      {renderContent?.()}
      {showSeparator ? (
        <Separator marginLeft={0} color={appTheme.borderSecondary} height={1} customStyles={{ marginBottom: 10 }} />
      ) : null}
      <View style={[styles.buttons, { marginBottom }, buttonsContainerStyle]}>
        {buttonCaptionText ? (
          <Text style={[styles.caption, { color: appTheme.textMid }, buttonCaptionStyle]}>{buttonCaptionText}</Text>
        ) : null}
        {renderButtonCaptionText?.()}
        {primaryButtonText ? (
          <ZTButton
            label={primaryButtonText}
            onPress={onPrimaryButtonPress}
            isDisabled={primaryButtonDisableState}
            buttonTestID={id(primaryButtonText)}
            {...dress(appTheme.primaryBase, appTheme.colorBGTextHigh, primaryButtonStyle)}
          />
        ) : null}
        {secondaryButtonText ? (
          <ZTButton
            label={secondaryButtonText}
            onPress={onSecondaryButtonPress}
            buttonTestID={id(secondaryButtonText)}
            {...dress(appTheme.surface, appTheme.primaryBase, secondaryButtonStyle)}
          />
        ) : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: Containers.rowStartStart,
  headerSpace: { marginTop: 24, marginBottom: 12 },
  xMark: { marginLeft: 24 },
  headerText: { flex: 1, marginRight: 41 },
  buttons: { flexGrow: 1, justifyContent: 'flex-end' },
  caption: { ...Typography.regularText, ...TextSize.text, marginVertical: 8 },
});
