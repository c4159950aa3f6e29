import type { ReactNode } from 'react';
import type { ColorValue, ViewStyle } from 'react-native';
import type { HeaderThemeName } from '@/ui/header/Header';
import { HeaderFrame, type ScreenReport } from './HeaderFrame';

export interface TitledFrameProps extends ScreenReport {
  children?: ReactNode;
  headerTitle?: string;
  onPressHeaderBack?: () => void;
  /** 'none' makes the whole screen ignore touches. */
  pointerEvent?: ViewStyle['pointerEvents'];
  backgroundColor?: ColorValue;
  showHeader?: boolean;
  fontSize?: number;
  /** If false, the app doesn't report that the owner has seen the screen. */
  call_screen_focus_logger?: boolean;
  otherViewScreenParams?: object;
  otherBackClickParams?: object;
  testID?: string;
}

/** The frame of a screen whose header has a back button and a title. */
export const TitledFrame = ({
  headerTitle,
  onPressHeaderBack,
  pointerEvent = 'auto',
  backgroundColor,
  fontSize,
  call_screen_focus_logger = true,
  otherBackClickParams,
  testID,
  theme,
  style,
  ...frame
}: TitledFrameProps & { theme: HeaderThemeName; style: ViewStyle }) => (
  <HeaderFrame
    {...frame}
    isViewReported={call_screen_focus_logger}
    style={[style, { pointerEvents: pointerEvent }, backgroundColor ? { backgroundColor } : null]}
    header={{
      theme,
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
