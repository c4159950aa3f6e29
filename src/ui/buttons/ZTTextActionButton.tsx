import { type ColorValue, type StyleProp, Text, type TextStyle, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Timer } from '@/ui/components/Timer';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

export interface ZTTextActionButtonProps {
  /** The text above the link. If it is '', its space stays empty. If it is null, there is no space for it. */
  textButtonHeader?: string | null;
  textButton?: string;
  onPress?: () => void;
  /** Shows a countdown, and disables the link until it ends. */
  showTime?: boolean;
  timerRunOutHandler?: () => void;
  disabled?: boolean;
  showCTAIcon?: boolean;
  customIconColor?: ColorValue;
  timerFontColor?: ColorValue;
  textStyles?: StyleProp<TextStyle>;
  textHeaderStyles?: StyleProp<TextStyle>;
  testID?: string;
}

const { BTN_CONTAINER, TXT_BTN_HEADER, TXT_BTN } = testIdSuffixes.ZT_TEXT_ACTION_BUTTON;

/** A question above a link, such as "No code yet?" above "Resend". */
export const ZTTextActionButton = ({
  textButtonHeader = appStrings.WALANG_NATANGGAP_NA_OTP,
  textButton = appStrings.RESEND,
  onPress,
  showTime = false,
  timerRunOutHandler,
  disabled = false,
  showCTAIcon = true,
  customIconColor,
  timerFontColor,
  textStyles,
  textHeaderStyles,
  testID = '',
}: ZTTextActionButtonProps) => {
  const styles = useStyles();
  const isLocked = showTime || disabled;
  const { color } = showTime ? styles.locked : styles.link;
  return (
    <View {...getID(testID + BTN_CONTAINER)}>
      {textButtonHeader !== null && (
        <Text style={[styles.header, textHeaderStyles]} {...getID(testID + TXT_BTN_HEADER)}>
          {textButtonHeader}
        </Text>
      )}
      <TouchableOpacity
        style={styles.row}
        onPress={onPress}
        disabled={isLocked}
        accessibilityRole="button"
        aria-disabled={isLocked}
        {...getID(testID)}
      >
        <Text style={[styles.link, { color }, textStyles]} {...getID(testID + TXT_BTN)}>
          {textButton}
        </Text>
        {showTime && <Timer whenTimeout={timerRunOutHandler} fontColor={timerFontColor} />}
        {showCTAIcon && <FAIcon icon={iconNames.CHEVRON_RIGHT} size={18} color={customIconColor || color} />}
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  header: {
    ...Typography.mediumText,
    marginTop: 20,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.textLow,
  },
  row: { ...Containers.rowCenterCenter, minHeight: 44, gap: 5 },
  link: {
    ...Typography.semiBoldText,
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.primaryBase,
  },
  locked: { color: theme.textLow },
}));
