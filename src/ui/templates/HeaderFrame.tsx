import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { Header, type HeaderProps } from '@/ui/header/Header';
import { useActiveMetaData } from '@/ui/hooks/useActiveMetaData';
import type { ActiveMetaData } from '@/ui/state/activeMetaDataSlice';
import { ScreenFrame } from './ScreenFrame';

/** The data that a screen gives to its template. With it, the template reports that the owner has seen the screen. */
export interface ScreenReport {
  /** The app reports this name each time the screen gets the focus. Without a name, it reports nothing. */
  screenName?: string;
  current_screen_category?: string;
  metaDataParam?: ActiveMetaData;
}

interface HeaderFrameProps extends ScreenReport {
  children?: ReactNode;
  showHeader?: boolean;
  header: Omit<HeaderProps, 'screenName'>;
  otherViewScreenParams?: object;
  /** If false, the app doesn't report that the owner has seen the screen. */
  isViewReported?: boolean;
  style: StyleProp<ViewStyle>;
  testID?: string;
}

/** The frame of all templates with the large header. */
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
