import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { getNotActivatedContent } from '@/home/rules/notActivatedContent';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { ZTModal } from '@/ui/modals/ZTModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export interface NotActivatedService {
  /** The key of an e-service, or of a screen that offers store credit. `ledraEntryConstants` lists these screens. */
  eServiceType: string;
  category?: string;
}

interface StoreNotActivatedModalProps {
  data: NotActivatedService;
  handleMainButton: () => void;
  handleSecondaryButton?: () => void;
  /** The phone's back button calls this, too. */
  handleCloseButton: () => void;
}

/** Tells the owner that the store can't use a service yet, and how to get it. It is open as long as it is rendered. */
export const StoreNotActivatedModal = ({
  data: { eServiceType, category },
  handleMainButton,
  handleSecondaryButton,
  handleCloseButton,
}: StoreNotActivatedModalProps) => {
  const styles = useStyles();
  const content = getNotActivatedContent(eServiceType, category);
  const { mainHeading, subHeadingText, subHeadingText1, subHeadingText2, subHeadingText3 } = content;
  const picture = <ZTIcons icon={content.imageSource} />;
  const primary = { label: content.mainButtonText, onPress: handleMainButton };
  const secondary = { label: content.secondaryButtonText, onPress: handleSecondaryButton };
  if (content.isService) {
    return (
      <Dialog
        onCloseModal={null}
        onRequestClose={handleCloseButton}
        picture={picture}
        title={mainHeading}
        message={subHeadingText}
        primary={primary}
        secondary={content.secondaryButtonText ? secondary : undefined}
      />
    );
  }
  const isInPieces = !subHeadingText && subHeadingText1 && subHeadingText2 && subHeadingText3;
  return (
    <ZTModal onCloseModal={null} onRequestClose={handleCloseButton} aria-label={mainHeading}>
      <View style={styles.card}>
        <TouchableOpacity
          style={styles.close}
          onPress={handleCloseButton}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLOSE}
        >
          <FAIcon icon={iconNames.CLOSE} size={20} color={styles.message.color} />
        </TouchableOpacity>
        <Text style={styles.title}>{mainHeading}</Text>
        {picture}
        {subHeadingText || isInPieces ? (
          <Text style={styles.message}>
            {subHeadingText || (
              <>
                {subHeadingText1} <Text style={styles.bold}>{subHeadingText2}</Text> {subHeadingText3}
              </>
            )}
          </Text>
        ) : null}
        <LargeButton {...primary} buttonStyles={styles.button} />
        {content.secondaryButtonText ? <LargeButton isPlain {...secondary} buttonStyles={styles.button} /> : null}
      </View>
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    alignItems: 'center',
    width: '90%',
    gap: 12,
    paddingTop: 44,
    paddingBottom: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.colorBGTextHigh,
  },
  close: { position: 'absolute', top: 17.4, right: 17.4 },
  title: {
    ...Typography.boldText,
    paddingHorizontal: 20,
    fontSize: 18,
    lineHeight: 28,
    textAlign: 'center',
    color: theme.lightBGHighlight,
  },
  message: {
    ...Typography.regularText,
    ...TextSize.lead,
    paddingHorizontal: 20,
    textAlign: 'center',
    color: theme.lightBGMid,
  },
  bold: { ...Typography.boldText, fontSize: 15, color: theme.lightBGHigh },
  button: { width: '90%' },
}));
