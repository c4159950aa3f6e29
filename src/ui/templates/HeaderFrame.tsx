import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { Header, type HeaderProps } from '@/ui/header/Header';
import { useActiveMetaData } from '@/ui/hooks/useActiveMetaData';
import type { ActiveMetaData } from '@/ui/state/activeMetaDataSlice';
import { ScreenFrame } from './ScreenFrame';

/** What a screen tells of itself to every template that reports its views. */
export interface ScreenReport {
  /** Reported each time the screen gains focus; without it no view is reported. */
  screenName?: string;
  current_screen_category?: string;
  metaDataParam?: ActiveMetaData;
}

interface HeaderFrameProps extends ScreenReport {
  children?: ReactNode;
  showHeader?: boolean;
  header: Omit<HeaderProps, 'screenName'>;
  otherViewScreenParams?: object;
  /** False reports no views; the metadata is published all the same. */
  isViewReported?: boolean;
  style: StyleProp<ViewStyle>;
  testID?: string;
}

/** The frame that the templates with the large header share. */
export const HeaderFrame = ({
  children,
  showHeader = true,
  header,
  screenName = '',
  current_screen_category = '',
  metaDataParam = null,
  otherViewScreenParams,
  isViewReported = true,
  style,
  testID,
}: HeaderFrameProps) => {
  useScreenFocusLogger({
    screenName: isViewReported ? screenName : '',
    current_screen_category,
    otherParams: otherViewScreenParams,
  });
  useActiveMetaData(metaDataParam);
  return (
    <ScreenFrame style={style} testID={testID}>
      {showHeader && <Header {...header} screenName={screenName} />}
      {children}
    </ScreenFrame>
  );
};
