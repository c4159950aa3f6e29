import { type ReactNode, useEffect } from 'react';
import { Text, View } from 'react-native';
import { click_popup_button, close_popup, view_popup } from '@/analytics/events/popups';
import { iconNames } from '@/contract/iconNames';
import { LargeButton } from '@/ui/components/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';
import { ZTModal } from './ZTModal';

interface UserAuthErrorModalProps {
  titleText?: string;
  messageText?: string;
  children?: ReactNode;
  showPrimaryBtn?: boolean;
  primaryBtnText?: string;
  onPressPrimary?: () => void;
  showSecondaryBtn?: boolean;
  secondaryBtnText?: string;
  onPressSecondary?: () => void;
  /** Without it, events tell of its buttons alone. */
  popUpName?: string;
  primaryCTATestID?: string;
  screenName?: string;
}

/** Tells what went wrong with a sign-in. It is up for as long as it is drawn. */
export const UserAuthErrorModal = ({
  titleText = '',
  messageText = '',
  children,
  showPrimaryBtn = false,
  primaryBtnText = '',
  onPressPrimary,
  showSecondaryBtn = false,
  secondaryBtnText = '',
  onPressSecondary,
  popUpName = '',
  primaryCTATestID = '',
  screenName = '',
}: UserAuthErrorModalProps) => {
  const styles = useStyles(build);

  useEffect(() => {
    if (!popUpName) return;
    const parameters = { popup_name: popUpName, current_screen_name: screenName };
    view_popup({ parameters });
    return () => close_popup({ parameters });
  }, []);

  const press = (label: string, action?: () => void) => () => {
    if (label) {
      click_popup_button({
        parameters: { 'Popup Name': popUpName, 'Button Name': label, current_screen_name: screenName },
      });
    }
    action?.();
  };

  return (
    <ZTModal onCloseModal={null}>
      <View style={styles.card} accessibilityRole="alert">
        <FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={53} color={styles.mark.color} />
        {titleText ? <Text style={styles.title}>{titleText}</Text> : null}
        {messageText ? <Text style={styles.message}>{messageText}</Text> : null}
        {children}
        <View style={styles.buttons}>
          {showPrimaryBtn && (
            <LargeButton
              label={primaryBtnText}
              onPress={press(primaryBtnText, onPressPrimary)}
              buttonTestID={primaryCTATestID}
            />
          )}
          {showSecondaryBtn && (
            <LargeButton
              isPlain
              label={secondaryBtnText}
              onPress={press(secondaryBtnText, onPressSecondary)}
              buttonStyles={styles.outlined}
            />
          )}
        </View>
      </View>
    </ZTModal>
  );
};

const build = (theme: Palette) =>
  ({
    card: {
      ...Containers.columnCenterCenter,
      width: '90%',
      maxWidth: 420,
      padding: 20,
      paddingTop: 28,
      borderRadius: 12,
      backgroundColor: theme.colorBGTextHigh,
    },
    mark: { color: theme.negativeBase },
    title: {
      ...Typography.boldText,
      paddingTop: 16,
      fontSize: 17,
      lineHeight: 28,
      textAlign: 'center',
      color: theme.lightBGHigh,
    },
    message: {
      ...Typography.regularText,
      fontSize: 15,
      lineHeight: 24,
      textAlign: 'center',
      color: theme.lightBGMid,
    },
    buttons: { alignSelf: 'stretch', gap: 12, paddingTop: 20 },
    outlined: { borderWidth: 2, borderColor: theme.primaryBase },
  }) as const;
