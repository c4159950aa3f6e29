import type { ReactNode } from 'react';
import { envConfig } from '@/core/settings/envConfig';
import { slot } from '@/core/slots';
import type { HeaderProps } from '@/ui/header/Header';
import { useTheme } from '@/ui/theme/themeContext';
import { HeaderFrame, type ScreenReport } from './HeaderFrame';

type HeaderPart =
  | 'boldHeader'
  | 'cartIconColor'
  | 'chatIconColor'
  | 'emptyMiddleStyles'
  | 'fontSize'
  | 'headerID'
  | 'hideBackButtonHandler'
  | 'hideMiddleSection'
  | 'iconText'
  | 'onPressBack'
  | 'rightIconComponent'
  | 'showCartButton'
  | 'showChatButton'
  | 'showScanQRCode'
  | 'showUpdateButton'
  | 'showUpdateIconOnRight'
  | 'theme'
  | 'titleStyle';

interface AccountTemplateProps extends ScreenReport, Pick<HeaderProps, HeaderPart> {
  children?: ReactNode;
  headerTitle?: string;
  hideBackButton?: boolean;
  showHeader?: boolean;
  /** Shows the store's name and tier under the header. */
  showAccountDetails?: boolean;
  loyaltyStatus?: object | null;
  /** The colours of the header. They replace the colours of the theme. */
  headerStyles?: HeaderProps['customStyles'];
  /** The style of the header's bar. */
  customHeaderStyles?: HeaderProps['shadowStyles'];
  testID?: string;
}

/** The frame of account screens. */
export const AccountTemplate = ({
  children,
  headerTitle,
  hideBackButton,
  showHeader,
  showAccountDetails = true,
  loyaltyStatus = null,
  headerStyles,
  customHeaderStyles,
  screenName = '',
  current_screen_category,
  metaDataParam,
  testID,
  theme: headerTheme = 'primary',
  boldHeader = true,
  showCartButton = true,
  ...header
}: AccountTemplateProps) => {
  const theme = useTheme();
  const AccountDetails = showAccountDetails ? slot('AccountDetails') : undefined;
  return (
    <HeaderFrame
      showHeader={showHeader}
      screenName={screenName}
      current_screen_category={current_screen_category}
      metaDataParam={metaDataParam}
      testID={testID}
      style={{ backgroundColor: theme.background }}
      header={{
        ...header,
        theme: headerTheme,
        boldHeader,
        showCartButton,
        title: headerTitle,
        showBackButton: !hideBackButton,
        customStyles: headerStyles,
        shadowStyles: customHeaderStyles,
        cartSize: 22,
        showGradientBackground: !envConfig.IS_TIERS_DISABLED,
      }}
    >
      {AccountDetails && <AccountDetails loyaltyStatus={loyaltyStatus} screenName={screenName} />}
      {children}
    </HeaderFrame>
  );
};
