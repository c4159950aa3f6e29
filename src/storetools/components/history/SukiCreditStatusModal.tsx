import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTModal } from '@/ui/modals/ZTModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface SukiCreditStatusModalProps {
  isVisible: boolean;
  /** Runs when the owner presses the button or the cross. */
  onClosePress: () => void;
  title: string;
  description: string;
  buttonText: string;
  showXButton?: boolean;
}

/** Tells the owner that a change in the credit book was saved. */
export const SukiCreditStatusModal = ({
  isVisible,
  onClosePress,
  title,
  description,
  buttonText,
  showXButton = false,
}: SukiCreditStatusModalProps) => {
  const styles = useStyles();
  return (
    <ZTModal isVisible={isVisible} hasContainer onCloseModal={null} onRequestClose={onClosePress} aria-label={title}>
      <View style={styles.content}>
        {showXButton && (
          <TouchableOpacity
            style={styles.cross}
            onPress={onClosePress}
            accessibilityRole="button"
            accessibilityLabel={appStrings.CLOSE}
          >
            <FAIcon icon={iconNames.XMARK} size={20} color={styles.description.color} />
          </TouchableOpacity>
        )}
        <FAIcon icon={iconNames.CIRCLE_CHECK} size={72} color={styles.title.color} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
        <LargeButton label={buttonText} onPress={onClosePress} buttonStyles={styles.button} />
      </View>
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  content: { alignItems: 'center', gap: 8, paddingTop: 28, paddingBottom: 20, paddingHorizontal: 20 },
  cross: { position: 'absolute', top: 0, right: 0, padding: 12 },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.transactionSuccess },
  description: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.lightBGMid },
  button: { alignSelf: 'stretch', marginTop: 12 },
}));
