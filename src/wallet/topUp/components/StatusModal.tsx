import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { walletTestIds } from '@/wallet/testIds';

interface StatusModalProps {
  showCloseButton?: boolean;
  /** Runs when the owner closes the dialog. The phone's back button calls it, too. */
  handleCloseButton: () => void;
  logoImage?: ImageSourcePropType;
  logoImageStyles?: StyleProp<ImageStyle>;
  logoComponent?: ReactNode;
  /** One of `illustrationNames`. */
  iconName?: string;
  title?: string;
  message?: string;
  note?: string;
  /** Shown only if there is a `note`. */
  subNote?: string;
  primaryButtonText?: string;
  handlePrimaryButton?: () => void;
  secondaryButtonText?: string;
  handleSecondaryButton?: () => void;
  showSecondaryButton?: boolean;
  testID?: string;
}

const ids = walletTestIds.STATUS_MODAL;

/** Tells the owner about a top-up and asks what to do. The dialog is open as long as the caller renders it. */
export const StatusModal = ({
  showCloseButton = false,
  handleCloseButton,
  logoImage,
  logoImageStyles,
  logoComponent,
  iconName = '',
  title,
  message,
  note = '',
  subNote = '',
  primaryButtonText,
  handlePrimaryButton,
  secondaryButtonText = appStrings.CANCEL,
  handleSecondaryButton,
  showSecondaryButton = true,
  testID = '',
}: StatusModalProps) => {
  const styles = useStyles();
  return (
    <Dialog
      onCloseModal={null}
      onRequestClose={handleCloseButton}
      picture={
        <>
          {showCloseButton ? (
            <TouchableOpacity
              style={styles.close}
              onPress={handleCloseButton}
              hitSlop={10}
              accessibilityRole="button"
              accessibilityLabel={appStrings.CLOSE}
              {...getID(testID + ids.CLOSE_BUTTON)}
            >
              <FAIcon icon={iconNames.CLOSE} size={25} color={styles.icon.color} />
            </TouchableOpacity>
          ) : null}
          {logoImage ? <Image source={logoImage} style={logoImageStyles} /> : null}
          {logoComponent}
          {iconName ? <ZTIcons icon={iconName} /> : null}
        </>
      }
      title={title}
      message={message}
      primary={{
        label: primaryButtonText,
        onPress: handlePrimaryButton,
        buttonTestID: testID + ids.PRIMARY_BUTTON,
      }}
      secondary={{
        label: secondaryButtonText,
        onPress: handleSecondaryButton,
        isVisible: showSecondaryButton,
        buttonTestID: testID + ids.SECONDARY_BUTTON,
      }}
      testID={testID}
    >
      {note ? (
        <View style={styles.note}>
          <Text style={styles.noteText}>{note}</Text>
          {subNote ? <Text style={styles.noteText}>{subNote}</Text> : null}
        </View>
      ) : null}
    </Dialog>
  );
};

const useStyles = createStyles((theme) => ({
  close: { alignSelf: 'flex-end' },
  icon: { color: theme.primaryBase },
  note: { alignSelf: 'stretch', marginBottom: 16, padding: 12, borderRadius: 8, backgroundColor: theme.lightBGFocus },
  noteText: { ...Typography.regularText, ...TextSize.row, textAlign: 'center', color: theme.lightBGHigh },
}));
