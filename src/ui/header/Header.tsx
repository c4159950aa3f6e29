import { type ComponentType, memo } from 'react';
import { type ColorValue, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { slot } from '@/core/slots';
import { useGoBack } from '@/core/useGoBack';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import type { Palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themeContext';
import { AccountsIcon } from './AccountsIcon';
import { BackButtonHandler, type BackButtonHandlerProps } from './BackButtonHandler';
import { CartButtonHandler, type CartButtonHandlerProps } from './CartButtonHandler';
import { ChatIcon } from './ChatIcon';
import { chatRedirection, navigateToAccount, updatesRedirection } from './headerNavigation';
import type { HeaderTheme } from './headerTheme';
import { MiddleSection, type MiddleSectionProps } from './MiddleSection';
import { ScanQrIcons } from './ScanQrIcons';
import { UpdatesIcon } from './UpdatesIcon';

export type HeaderThemeName = 'primary' | 'dark' | 'newTheme';

export interface HeaderProps
  extends Omit<MiddleSectionProps, 'headerTheme' | 'middleSectionID' | 'buttons'>,
    Pick<BackButtonHandlerProps, 'iconName' | 'iconText' | 'otherBackClickParams' | 'onPressBack'>,
    Omit<CartButtonHandlerProps, 'headerTheme' | 'cartTestID' | 'showBackButton'> {
  theme?: HeaderThemeName;
  /** The screen's own colours. They replace those of `theme`. */
  customStyles?: HeaderTheme | null;
  /** Hides the left side of the header, with its back button. */
  hideBackButtonHandler?: boolean;
  hideMiddleSection?: boolean;
  emptyMiddleStyles?: StyleProp<ViewStyle>;
  /** Shows "Cancel" beside the search field. Set it for headers without a back button. */
  showCancel?: boolean;
  showChatButton?: boolean;
  chatIconColor?: ColorValue;
  showUpdateButton?: boolean;
  showUpdateIconOnRight?: boolean;
  showAccountsButton?: boolean;
  showScanQRCode?: boolean;
  rightIconComponent?: ComponentType;
  hasElevation?: boolean;
  /** Draws the bar in the colours of the store's tier. */
  showGradientBackground?: boolean;
  shadowStyles?: StyleProp<ViewStyle>;
  customHeaderContainerStyles?: StyleProp<ViewStyle>;
  headerID?: string;
}

const headerThemes = (theme: Palette): Record<HeaderThemeName, HeaderTheme> => ({
  primary: { buttonColor: theme.primaryBase, textColor: theme.mainText, backgroundColor: theme.headerBackground },
  dark: {
    buttonColor: theme.primaryBase,
    textColor: theme.darkHeaderText,
    backgroundColor: theme.darkHeaderBackground,
  },
  newTheme: { buttonColor: theme.primaryBase, textColor: theme.newHeaderText, backgroundColor: theme.newBackground },
});

const service = { navigation: { navigate } };

/**
 * The top bar of the screen templates. It has a back button, a title or a search field, and buttons that open other
 * parts of the app.
 */
export const Header = memo(
  ({
    theme: themeName = 'dark',
    customStyles,
    showBackButton,
    hideBackButtonHandler,
    onPressBack,
    iconName,
    iconText,
    otherBackClickParams,
    hideMiddleSection,
    emptyMiddleStyles,
    showCancel,
    showChatButton,
    chatIconColor,
    showUpdateButton,
    showUpdateIconOnRight,
    showAccountsButton,
    showScanQRCode,
    rightIconComponent: RightIcon,
    hasElevation,
    showGradientBackground,
    shadowStyles,
    customHeaderContainerStyles,
    headerID = '',
    screenName,
    showCartButton,
    cartSize,
    cartIconColor,
    cartTextStyles,
    cartTextBackgroundColor,
    cartTextColor,
    cartContainerStyles,
    isBigCart,
    onPressCartButton,
    showCustomButton,
    customButtonProps,
    showTransparentBackButtonInRight,
    ...middle
  }: HeaderProps) => {
    const theme = useTheme();
    const goBack = useGoBack();
    const TierGradient = showGradientBackground ? slot('TierGradient') : undefined;
    const ownTheme = customStyles && Object.keys(customStyles).length ? customStyles : headerThemes(theme)[themeName];
    // A tier's colours are dark in every theme, so the buttons and the title on them are white.
    const white = theme.colorBGTextHigh;
    const headerTheme = TierGradient ? { ...ownTheme, buttonColor: white, textColor: white } : ownTheme;
    const { buttonColor } = headerTheme;
    const Ground = TierGradient ?? View;
    const buttons = [
      showUpdateButton,
      showChatButton,
      showAccountsButton,
      showScanQRCode,
      RightIcon,
      showCartButton || showCustomButton,
    ].filter(Boolean).length;
    const updates = showUpdateButton && (
      <UpdatesIcon
        headerButtonIcon={buttonColor}
        onPressUpdatesIcon={() => updatesRedirection(service)}
        updatesId={headerID}
      />
    );
    return (
      <View style={customHeaderContainerStyles} {...getID(headerID && `${headerID}-header`)}>
        <Ground
          style={[
            styles.bar,
            !TierGradient && { backgroundColor: headerTheme.backgroundColor },
            !showBackButton && middle.showSearchButton && styles.aroundSearch,
            hasElevation && styles.elevated,
            shadowStyles,
          ]}
        >
          {!hideBackButtonHandler && (
            <BackButtonHandler
              showBackButton={showBackButton}
              onPressBack={onPressBack}
              headerTheme={headerTheme}
              iconName={iconName}
              iconText={iconText}
              otherBackClickParams={otherBackClickParams}
              showCartButton={showCartButton && showTransparentBackButtonInRight}
              showSearchButton={middle.showSearchButton}
              testID={headerID}
              screenName={screenName}
            />
          )}
          {hideMiddleSection ? (
            <View style={[styles.middle, emptyMiddleStyles]} />
          ) : (
            <View style={[styles.middle, !showBackButton && !middle.showSearchButton && styles.atEdge]}>
              <MiddleSection
                {...middle}
                showBackButton={showBackButton}
                headerTheme={headerTheme}
                buttons={buttons}
                middleSectionID={headerID}
              />
            </View>
          )}
          {showCancel && middle.showSearchInput && !showBackButton && (
            <TouchableOpacity
              style={styles.cancel}
              onPress={onPressBack ?? goBack}
              accessibilityRole="button"
              {...getID(`${headerID}-cancel-search`)}
            >
              <Text style={{ ...Typography.mediumText, fontSize: 13, color: theme.primaryBase }}>
                {appStrings.CANCEL}
              </Text>
            </TouchableOpacity>
          )}
          {!showUpdateIconOnRight && updates}
          {showChatButton && (
            <ChatIcon
              headerButtonIcon={chatIconColor || buttonColor}
              onPress={() => chatRedirection(service)}
              testID={headerID}
            />
          )}
          {showAccountsButton && (
            <AccountsIcon headerButtonIcon={buttonColor} onPress={() => navigateToAccount(service)} testID={headerID} />
          )}
          {showScanQRCode && (
            <ScanQrIcons headerButtonIcon={buttonColor} onPressScanIcon={() => navigate('UniversalScannerStack')} />
          )}
          {RightIcon && <RightIcon />}
          {showUpdateIconOnRight && updates}
          <CartButtonHandler
            showBackButton={showBackButton}
            showCartButton={showCartButton}
            showCustomButton={showCustomButton}
            customButtonProps={customButtonProps}
            headerTheme={headerTheme}
            cartSize={cartSize}
            isBigCart={isBigCart}
            cartIconColor={cartIconColor}
            cartTextStyles={cartTextStyles}
            cartTextBackgroundColor={cartTextBackgroundColor}
            cartTextColor={cartTextColor}
            cartContainerStyles={cartContainerStyles}
            onPressCartButton={onPressCartButton}
            showTransparentBackButtonInRight={showTransparentBackButtonInRight}
            screenName={screenName}
            cartTestID={headerID}
          />
        </Ground>
      </View>
    );
  },
);

const styles = {
  bar: { ...Containers.rowStartCenter, minHeight: 56 },
  aroundSearch: { paddingHorizontal: 8 },
  elevated: { elevation: 8 },
  middle: { ...Containers.rowStartCenter, flex: 1, minWidth: 0, marginRight: 12 },
  atEdge: { paddingLeft: 14 },
  cancel: { minHeight: 44, justifyContent: 'center', marginLeft: 8, paddingRight: 8 },
} as const;
