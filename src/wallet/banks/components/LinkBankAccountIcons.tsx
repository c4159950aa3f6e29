import { type ColorValue, Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import type { BANK_ACCOUNT_ICON_NAMES } from '@/wallet/rules/bankStates';

type IconName = keyof typeof BANK_ACCOUNT_ICON_NAMES;

interface LinkBankAccountIconsProps {
  iconName: IconName;
  stepNumber?: string;
  color?: ColorValue;
}

const illustrations: Partial<Record<IconName, string>> = {
  ERROR: illustrationNames.FAILED,
  SUCCESS: illustrationNames.SUCCESS,
  PENDING: illustrationNames.PENDING,
  PROCESSING: illustrationNames.PROCESSING,
};

/** The icons for the steps of linking a bank account, and for the result. */
export const LinkBankAccountIcons = ({ iconName, stepNumber, color }: LinkBankAccountIconsProps) => {
  const styles = useStyles();
  const tint = color ?? styles.glyph.color;
  switch (iconName) {
    case 'BANK':
      return (
        <View style={styles.bank}>
          <FAIcon icon={iconNames.BUILDING_COLUMNS} size={32} color={tint} />
        </View>
      );
    case 'LINK_ICON':
      return <FAIcon icon="link" size={24} color={tint} />;
    case 'PLUS_ICON':
      return <FAIcon icon={iconNames.PLUS} size={16} color={tint} />;
    case 'STEP':
      return (
        <View style={styles.step}>
          <Text style={styles.number}>{stepNumber}</Text>
        </View>
      );
    case 'STEP_LINE':
      return <View style={styles.line} />;
    default:
      return <ZTIcons icon={illustrations[iconName] ?? ''} />;
  }
};

const useStyles = createStyles((theme) => ({
  glyph: { color: theme.primaryBase },
  bank: {
    ...Containers.columnCenterCenter,
    width: 72,
    height: 72,
    borderRadius: 36,
    backgroundColor: theme.iconLightBG,
  },
  step: { ...Containers.columnCenterCenter, width: 32, height: 32, borderRadius: 16, backgroundColor: theme.highlight },
  number: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  line: { flex: 1, width: 2, minHeight: 12, marginVertical: 4, backgroundColor: theme.borderPrimary },
}));
