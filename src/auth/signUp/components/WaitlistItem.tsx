import { Text, View } from 'react-native';
import type { Supplier } from '@/auth/signUp/rules/waitlistTable';
import { iconNames } from '@/contract/names/iconNames';
import { IconDisc } from '@/ui/components/IconDisc';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface WaitlistItemProps {
  item: Supplier;
  onSelectItem: (name: string) => void;
  /** The names of the selected items. */
  selectedItems: readonly string[];
}

/** A row for one place where a store buys its goods. The owner can tick it. */
export const WaitlistItem = ({ item: { name, icon }, onSelectItem, selectedItems }: WaitlistItemProps) => {
  const styles = useStyles();
  const isSelected = selectedItems.includes(name);
  return (
    <View style={[styles.row, isSelected && styles.selected]}>
      <IconDisc icon={icon} size={40} iconSize={22} />
      <Text style={[styles.name, isSelected && styles.selectedName]}>{name}</Text>
      <ZTCheckbox
        data={{ value: isSelected }}
        useValueFromScreen
        onChecked={() => onSelectItem(name)}
        checkedIcon={iconNames.CHECK_SQUARE}
        checkBoxColor={styles.checked.color}
        uncheckedColor={styles.unchecked.color}
        requiredWidth={44}
        wrapperStyles={styles.box}
        containerStyles={styles.control}
        ztCheckboxID={`waitlist-${name}`}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowStartCenter,
    gap: 12,
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: theme.surface,
  },
  selected: { backgroundColor: theme.positiveBG },
  name: { ...Typography.semiBoldText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  selectedName: { color: theme.lightBGHigh },
  box: { marginBottom: 0 },
  control: { width: 44, justifyContent: 'center' },
  checked: { color: theme.positiveBase },
  unchecked: { color: theme.textDisabled },
}));
