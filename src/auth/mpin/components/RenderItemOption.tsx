import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { IconDisc } from '@/ui/components/IconDisc';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RenderItemOptionProps {
  icon: string;
  label: string;
  subLabel: string;
  onPressButton?: () => void;
}

export const RenderItemOption = ({ icon, label, subLabel, onPressButton }: RenderItemOptionProps) => {
  const styles = useStyles();
  return (
    <ZTButton onPress={onPressButton} buttonStyles={styles.row}>
      <IconDisc icon={icon} size={36} iconSize={16} />
      <View style={styles.words}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.subLabel}>{subLabel}</Text>
      </View>
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.chevron.color} />
    </ZTButton>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 12, minHeight: 64, paddingVertical: 12 },
  words: { flex: 1 },
  label: { ...Typography.boldText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  subLabel: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  chevron: { color: theme.textDisabled },
}));
