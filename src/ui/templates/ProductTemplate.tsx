import type { ComponentType, ReactNode } from 'react';
import { slot } from '@/core/slots';
import type { HeaderProps } from '@/ui/header/Header';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { useTheme } from '@/ui/theme/themeContext';
import { HeaderFrame, type ScreenReport } from './HeaderFrame';

type HeaderPart =
  | 'cartContainerStyles'
  | 'cartIconColor'
  | 'cartSize'
  | 'cartTextBackgroundColor'
  | 'cartTextColor'
  | 'cartTextStyles'
  | 'chatIconColor'
  | 'customHeaderContainerStyles'
  | 'hideBackButtonHandler'
  | 'hideMiddleSection'
  | 'onPressBack'
  | 'onPressCartButton'
  | 'onPressSearch'
  | 'onSearchBlur'
  | 'onSearchFocus'
  | 'onSearchTextChange'
  | 'renderMiddleComponent'
  | 'searchButtonStyles'
  | 'searchMerchantId'
  | 'searchPlaceholder'
  | 'searchText'
  | 'showAccountsButton'
  | 'showCancel'
  | 'showCartButton'
  | 'showChatButton'
  | 'showTransparentBackButtonInRight'
  | 'showUpdateButton'
  | 'title'
  | 'titleStyle';

export interface ProductTemplateProps extends ScreenReport, Pick<HeaderProps, HeaderPart> {
  children: ReactNode;
  /** True shows a search field. False shows a button that opens the product search. With a title, there is neither. */
  showSearchInput?: boolean;
  hideBackButton?: boolean;
  backButtonText?: string;
  showHeader?: boolean;
  /** The colours of the header. They replace the colours of the theme. */
  headerStyles?: HeaderProps['customStyles'];
  /** The style of the header's bar. */
  customStyles?: HeaderProps['shadowStyles'];
  otherViewScreenParams?: object;
  isLoading?: boolean;
  CustomLoadingComponent?: ComponentType | null;
  testID?: string;
}

/** The frame of catalog screens: a header with search, and a notice if prices may be old. */
export const ProductTemplate = ({
  children,
  title = '',
  showSearchInput,
  searchText,
  hideBackButton,
  backButtonText,
  showHeader,
  headerStyles,
  customStyles,
  otherViewScreenParams,
  isLoading = false,
  CustomLoadingComponent: Loading,
  screenName,
  current_screen_category,
  metaDataParam,
  testID,
  showCartButton = true,
  showCancel = true,
  ...header
}: ProductTemplateProps) => {
  const theme = useTheme();
  const Notice = slot('ProductUpdatePopUp');
  return (
    <HeaderFrame
      showHeader={showHeader}
      screenName={screenName}
      current_screen_category={current_screen_category}
      metaDataParam={metaDataParam}
      otherViewScreenParams={otherViewScreenParams}
      style={{ backgroundColor: theme.backgroundColor }}
      header={{
        ...header,
        title,
        searchText,
        showCartButton,
        showCancel,
        ...(!title && { showSearchInput, showSearchButton: !showSearchInput }),
        boldHeader: true,
        displayText: searchText,
        showBackButton: !hideBackButton,
        iconText: backButtonText,
        customStyles: headerStyles,
        shadowStyles: customStyles,
        headerID: testID,
      }}
    >
      {Notice && <Notice />}
      {isLoading ? Loading ? <Loading /> : <ZTLoader /> : children}
    </HeaderFrame>
  );
};
