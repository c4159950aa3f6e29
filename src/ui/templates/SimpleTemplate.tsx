import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentType, memo, type ReactNode } from 'react';
import { type ColorValue, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { navigate } from '@/core/navigation';
import { BackButtonHandler, type BackButtonHandlerProps } from '@/ui/header/BackButtonHandler';
import { CartButtonHandler, type CartButtonHandlerProps } from '@/ui/header/CartButtonHandler';
import { ChatIcon } from '@/ui/header/ChatIcon';
import { fitTitle } from '@/ui/header/fitTitle';
import { chatRedirection } from '@/ui/header/headerNavigation';
import type { HeaderTheme } from '@/ui/header/headerTheme';
import { ZTHeader } from '@/ui/header/ZTHeader';
import { useActiveMetaData } from '@/ui/hooks/useActiveMetaData';
import type { ActiveMetaData } from '@/ui/state/activeMetaDataSlice';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { ScreenFrame } from './ScreenFrame';

export interface SimpleTemplateProps
  extends Pick<BackButtonHandlerProps, 'iconName' | 'iconText' | 'otherBackClickParams' | 'showSearchButton'>,
    Pick<
      CartButtonHandlerProps,
      | 'cartIconColor'
      | 'cartTextStyles'
      | 'onPressCartButton'
      | 'showCustomButton'
      | 'customButtonProps'
      | 'showTransparentBackButtonInRight'
    > {
  children: ReactNode;
  showHeader?: boolean;
  headerTitle?: string;
  showBackButton?: boolean;
  /** Called by the header's and the phone's back buttons. Without this function, they close the screen. */
  onPressBack?: () => void;
  /** Whether the phone's back button may leave the screen. */
  isGoBackAllowed?: boolean;
  showCartButton?: boolean;
  /** The screen's own buttons. They replace all others on the right. */
  RightButtons?: ComponentType;
  showChatButton?: boolean;
  chatIconColor?: ColorValue;
  /** The colours of the header. They replace the colours of the theme. */
  customStyles?: HeaderTheme;
  /** Despite its name, this only makes the title bold and left-aligned. */
  customLeftHeader?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  textContainerStyles?: StyleProp<ViewStyle>;
  customMidTextComponent?: () => ReactNode;
  /** Style of the header's bar. */
  shadowStyles?: StyleProp<ViewStyle>;
  hasElevation?: boolean;
  backgroundColor?: ColorValue;
  gradientBackground?: boolean;
  gradientColors?: readonly [ColorValue, ColorValue, ...ColorValue[]];
  linearGradientHeader?: StyleProp<ViewStyle>;
  /** The app reports this name each time the screen gets the focus. Without a name, it reports nothing. */
  screenName?: string;
  currentScreenCategory?: string;
  current_screen_category?: string;
  description?: string;
  otherViewScreenParams?: object;
  metaDataParam?: ActiveMetaData;
  testID?: string;
}

/**
 * The frame of most screens: the content, and a header. The header has a back button on the left, and the cart or a
 * button on the right.
 */
export const SimpleTemplate = ({
  children,
  showHeader = true,
  backgroundColor,
  gradientBackground = false,
  gradientColors,
  linearGradientHeader,
  screenName = '',
  currentScreenCategory,
  current_screen_category = '',
  description = '',
  otherViewScreenParams,
  metaDataParam = null,
  ...header
}: SimpleTemplateProps) => {
  const theme = useTheme();
  useScreenFocusLogger({
    screenName,
    current_screen_category: currentScreenCategory || current_screen_category,
    description,
    otherParams: otherViewScreenParams,
  });
  useActiveMetaData(metaDataParam);
  return (
    <ScreenFrame style={{ backgroundColor: backgroundColor || theme.background }}>
      {showHeader && <SimpleHeader {...header} screenName={screenName} />}
      {gradientBackground ? (
        <LinearGradient
          colors={gradientColors ?? [theme.secondaryBGColor, theme.backgroundColor]}
          style={[{ flex: 1 }, linearGradientHeader]}
        >
          {children}
        </LinearGradient>
      ) : (
        children
      )}
    </ScreenFrame>
  );
};

type SimpleHeaderProps = Omit<SimpleTemplateProps, 'children'>;

/** Uses `memo`, so that the header isn't drawn again each time the owner types something on the screen. */
const SimpleHeader = memo(
  ({
    headerTitle,
    showBackButton = true,
    onPressBack,
    isGoBackAllowed = true,
    iconName,
    iconText,
    otherBackClickParams,
    showCartButton = true,
    RightButtons,
    cartIconColor,
    cartTextStyles,
    onPressCartButton,
    showChatButton = false,
    chatIconColor,
    showCustomButton = false,
    customButtonProps,
    showTransparentBackButtonInRight,
    showSearchButton = false,
    customStyles,
    customLeftHeader = false,
    titleStyle,
    textContainerStyles = Containers.columnStartStart,
    customMidTextComponent,
    shadowStyles,
    hasElevation = false,
    screenName,
    testID = '',
  }: SimpleHeaderProps) => {
    const theme = useTheme();
    const styles = useStyles();
    const headerTheme: HeaderTheme =
      customStyles && Object.keys(customStyles).length
        ? customStyles
        : {
            buttonColor: theme.primaryBase,
            textColor: theme.darkHeaderText,
            backgroundColor: theme.darkHeaderBackground,
          };
    const buttons = [RightButtons || showCartButton || showCustomButton, showChatButton].filter(Boolean).length;
    const fitting = fitTitle(headerTitle, buttons);
    return (
      <ZTHeader
        text={headerTitle}
        numberOfLines={fitting.numberOfLines}
        testID={testID}
        customMidTextComponent={customMidTextComponent}
        textContainerStyles={[styles.middle, !showBackButton && styles.middleAtEdge, textContainerStyles]}
        onLeftIconPress={onPressBack}
        // If the screen has its own `onPressBack`, that function closes the screen. If the header also went back, two
        // screens would close.
        isGoBackAllowed={isGoBackAllowed && !onPressBack}
        customLeftComponent={() => (
          <BackButtonHandler
            showBackButton={showBackButton}
            onPressBack={onPressBack}
            headerTheme={headerTheme}
            showSearchButton={showSearchButton}
            showCartButton={showCartButton && showTransparentBackButtonInRight}
            iconName={iconName}
            iconText={iconText}
            otherBackClickParams={otherBackClickParams}
            testID={testID}
            screenName={screenName}
          />
        )}
        customRightComponent={() =>
          RightButtons ? (
            <RightButtons />
          ) : (
            <View style={Containers.rowStartCenter}>
              {showChatButton && (
                <ChatIcon
                  headerButtonIcon={chatIconColor || headerTheme.buttonColor}
                  onPress={() => chatRedirection({ navigation: { navigate } })}
                  testID={testID}
                />
              )}
              <CartButtonHandler
                showBackButton={showBackButton}
                showCartButton={showCartButton}
                showCustomButton={showCustomButton}
                customButtonProps={customButtonProps}
                headerTheme={headerTheme}
                cartIconColor={cartIconColor}
                cartTextStyles={cartTextStyles}
                onPressCartButton={onPressCartButton}
                showTransparentBackButtonInRight={showTransparentBackButtonInRight}
                screenName={screenName}
                cartTestID={testID}
              />
            </View>
          )
        }
        customHeaderStyles={[
          styles.bar,
          { backgroundColor: headerTheme.backgroundColor, elevation: hasElevation ? 8 : 0 },
          !showBackButton && showSearchButton && styles.besideSearch,
          shadowStyles,
        ]}
        textStyles={
          customLeftHeader
            ? [styles.leftTitle, fitting.style, titleStyle]
            : [styles.title, fitting.style, { color: headerTheme.textColor ?? headerTheme.buttonColor }]
        }
      />
    );
  },
);

const useStyles = createStyles((theme) => ({
  bar: { height: 56, paddingVertical: 2, paddingHorizontal: 0 },
  besideSearch: { paddingLeft: 8 },
  middle: { paddingRight: 12 },
  middleAtEdge: { paddingLeft: 14 },
  title: { fontSize: 20, lineHeight: 32 },
  leftTitle: { ...Typography.boldText, ...TextSize.header, textAlign: 'left', color: theme.textHigh },
}));
