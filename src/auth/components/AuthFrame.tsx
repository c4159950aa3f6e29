import { type ReactNode, useMemo, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { click_button, view_popup } from '@/analytics/events/popups';
import { useGetAuthorizationFlow } from '@/auth/requests/useGetAuthorizationFlow';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SimpleTemplate, type SimpleTemplateProps } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';
import { HelpSheet } from './HelpSheet';

export interface AuthFrameProps
  extends Pick<
    SimpleTemplateProps,
    | 'onPressBack'
    | 'showBackButton'
    | 'metaDataParam'
    | 'testID'
    | 'headerTitle'
    | 'iconName'
    | 'iconText'
    | 'customMidTextComponent'
    | 'textContainerStyles'
  > {
  children?: ReactNode;
  /** The name under which events report the screen. */
  screenName: string;
  /** The screen's button. It stays in sight above the keyboard. */
  footer?: ReactNode;
  /** The app's own number keys, as wide as the screen. */
  keypad?: ReactNode;
}

/**
 * The frame of the screens on which owners verify their identity. It has a back button, a help button and a fixed
 * footer.
 */
export const AuthFrame = ({ children, footer, keypad, screenName, ...others }: AuthFrameProps) => {
  const { surface } = useTheme();
  const helpSheet = useRef<BottomSheet>(null);
  const { flowEventParameter } = useGetAuthorizationFlow();
  const helpButton = useMemo(() => {
    const parameters = { ...flowEventParameter, current_screen_name: screenName };
    const onPress = () => {
      click_button({ parameters: { 'Button Name': ButtonNames.OPEN_POP_UP, ...parameters } });
      showBottomSheetByRef(helpSheet);
      view_popup({ parameters: { popup_name: popUpNames.REQUEST_HELP, ...parameters } });
    };
    return { iconName: iconNames.MESSAGE_QUESTION, text: appStrings.HELP, onPress };
  }, [flowEventParameter, screenName]);

  return (
    <SimpleTemplate
      {...others}
      screenName={screenName}
      backgroundColor={surface}
      showCartButton={false}
      showCustomButton
      customButtonProps={helpButton}
    >
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
      {keypad}
      <HelpSheet sheetRef={helpSheet} screenName={screenName} />
    </SimpleTemplate>
  );
};

const styles = {
  scroll: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 16 },
  footer: { paddingHorizontal: 20, paddingVertical: 14 },
} as const;
