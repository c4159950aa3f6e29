import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { completionTexts } from '@/profile/completionTexts';
import { requirementTexts as texts } from '@/profile/requirementTexts';
import { profileUpgradeStatus } from '@/profile/rules/profileUpgradeConstants';
import { isOpen, type KnownRequirement } from '@/profile/rules/requirements';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { StatusIndicatorIcon } from './StatusIndicatorIcon';

interface RequirementRowProps {
  requirement: KnownRequirement;
  onPress: () => void;
}

const { SUBMITTED, VERIFIED, REJECTED } = profileUpgradeStatus;

/** A requirement with its status. If the owner still has to fulfil it, a press opens its form. */
export const RequirementRow = ({ requirement, onPress }: RequirementRowProps) => {
  const { label, icon, status, description, rejectMessage, path } = requirement;
  const theme = useTheme();
  const styles = useStyles();
  const canBePressed = isOpen(requirement);
  const notes: Readonly<Record<string, string | undefined>> = {
    [SUBMITTED]: texts.BEING_CHECKED,
    [VERIFIED]: path === 'AddGSTIN' ? completionTexts.ADDED : texts.COMPLETED,
    [REJECTED]: rejectMessage,
  };
  const note = status && status in notes ? notes[status] : description;
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      disabled={!canBePressed}
      onPress={onPress}
      accessibilityRole="button"
      {...getID(`requirement-${path.split('?')[0]?.split('/').pop()}`)}
    >
      <StatusIndicatorIcon iconName={icon} status={status} />
      <View style={styles.words}>
        <Text style={styles.label}>{label}</Text>
        {note ? <Text style={[styles.note, status === REJECTED && styles.rejected]}>{note}</Text> : null}
      </View>
      {canBePressed ? <FAIcon icon={iconNames.CHEVRON_RIGHT} size={18} color={theme.textLow} /> : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    ...cardRow(theme),
    minHeight: 68,
    backgroundColor: theme.surface,
  },
  words: { flex: 1 },
  label: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  rejected: { color: theme.errorText },
}));
