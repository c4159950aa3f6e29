import type { ReactNode } from 'react';
import type { ColorValue, ViewStyle } from 'react-native';
import { useTheme } from '@/ui/theme/themeContext';
import { HeaderFrame, type ScreenReport } from './HeaderFrame';

export interface OrderTemplateProps extends ScreenReport {
  children?: ReactNode;
  headerTitle?: string;
  onPressHeaderBack?: () => void;
  /** 'none' makes the whole screen ignore touches. */
  pointerEvent?: ViewStyle['pointerEvents'];
  backgroundColor?: ColorValue;
  showHeader?: boolean;
  fontSize?: number;
  /** False reports no view of the screen. */
  call_screen_focus_logger?: boolean;
  otherViewScreenParams?: object;
  otherBackClickParams?: object;
  testID?: string;
}

/** The frame of order, payment and verification screens. */
export const OrderTemplate = ({
  headerTitle,
  onPressHeaderBack,
  pointerEvent = 'auto',
  backgroundColor,
  fontSize,
  call_screen_focus_logger = true,
  otherBackClickParams,
  testID,
  ...frame
}: OrderTemplateProps) => {
  const theme = useTheme();
  return (
    <HeaderFrame
      {...frame}
      isViewReported={call_screen_focus_logger}
      style={{ backgroundColor: backgroundColor || theme.background, pointerEvents: pointerEvent, paddingBottom: 10 }}
      header={{
        theme: 'primary',
        title: headerTitle,
        boldHeader: true,
        showBackButton: true,
        onPressBack: onPressHeaderBack,
        fontSize,
        otherBackClickParams,
        headerID: testID,
      }}
    />
  );
};
