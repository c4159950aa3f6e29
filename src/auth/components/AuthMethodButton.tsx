import { type ColorValue, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { isMPINReset, isMPINSetup } from '@/auth/rules/mpinFlowHelpers';
import { signInTexts as texts } from '@/auth/signInTexts';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

export interface AuthMethodButtonProps {
  label?: string;
  iconBgColor?: ColorValue;
  /** The name of the icon. */
  iconSVG?: string;
  onPress?: () => void;
  testID?: string;
  show?: boolean;
  /** True while the service blocks this verification method. */
  disabled?: boolean;
  blockedUntilTime?: string | null;
  disabledLabel?: string;
  customButtonStyles?: StyleProp<ViewStyle>;
  /** One of MPIN_SOURCES. If the owner is setting or resetting an MPIN, the button is hidden unless `show` is true. */
  source?: string;
}

/**
 * A button for one verification method, such as a code by text message. If this method is blocked, the button shows
 * when the block ends.
 */
export const AuthMethodButton = ({
  label = '',
  iconBgColor,
  iconSVG,
  onPress,
  testID = '',
  show = false,
  disabled = false,
  blockedUntilTime = null,
  disabledLabel = '',
  customButtonStyles,
  source,
}: AuthMethodButtonProps) => {
  const styles = useStyles();
  if (!show && (isMPINSetup(source) || isMPINReset(source))) return null;
  const until = blockedUntilTime ? `${texts.TRY_AGAIN_AT} ${formatDate(blockedUntilTime, dateFormats.hhmma)}` : '';
  return (
    <TouchableOpacity
      style={[styles.row, disabled && styles.blocked, customButtonStyles]}
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      aria-disabled={disabled}
      {...getID(testID)}
    >
      <View style={[styles.box, { backgroundColor: disabled ? styles.blockedBox.backgroundColor : iconBgColor }]}>
        {iconSVG ? <FAIcon icon={iconSVG} size={24} color={styles.icon.color} /> : null}
      </View>
      <View style={styles.words}>
        <Text style={[styles.label, disabled && styles.faint]}>{disabled ? disabledLabel : label}</Text>
        {disabled && <Text style={styles.until}>{until}</Text>}
      </View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowStartCenter,
    gap: 12,
    minHeight: 64,
    marginBottom: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.highlight,
  },
  blocked: { backgroundColor: theme.surface },
  box: { ...Containers.columnCenterCenter, width: 44, height: 44, borderRadius: 12 },
  blockedBox: { backgroundColor: theme.textDisabledNew },
  icon: { color: theme.colorBGTextHigh },
  words: { flex: 1 },
  label: { ...Typography.boldText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  faint: { color: theme.textDisabledNew },
  until: { ...Typography.ligthText, ...TextSize.note, color: theme.textDisabledNew },
}));
