import { Text, View } from 'react-native';
import { deselect_checkbox, select_checkbox } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import type { SurveyItem } from '@/storetools/rules/cashManager/firstRun';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconDisc } from '@/ui/components/IconDisc';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getRegularIcon, getSolidIcon } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface CashManagerSurveyItemsProps {
  surveryItem: SurveyItem;
  isSelected: boolean;
  onToggle: (id: string) => void;
  index: number;
  screenName: string;
  /** The test id of the check box. */
  testID: string;
}

/** One answer of the survey, with a check box. Despite its name, `question` is the text of the answer. */
export const CashManagerSurveyItems = ({
  surveryItem: { id, question, iconName },
  isSelected,
  onToggle,
  index,
  screenName,
  testID,
}: CashManagerSurveyItemsProps) => {
  const styles = useStyles();
  const press = () => {
    const report = isSelected ? deselect_checkbox : select_checkbox;
    report({ parameters: { position: index + 1, current_screen_name: screenName } });
    onToggle(id);
  };
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      onPress={press}
      accessibilityRole="checkbox"
      accessibilityLabel={question}
      aria-checked={isSelected}
    >
      <IconDisc icon={iconName} size={48} />
      <Text style={styles.question}>{question}</Text>
      <View {...getID(testID)}>
        <FAIcon
          icon={isSelected ? getSolidIcon(iconNames.CHECK_SQUARE) : getRegularIcon(iconNames.SQUARE)}
          size={26}
          color={isSelected ? styles.ticked.color : styles.open.color}
        />
      </View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 14, minHeight: 64 },
  question: { ...Typography.titleText, flex: 1, lineHeight: 20, color: theme.textHigh },
  ticked: { color: theme.primaryBase },
  open: { color: theme.textDisabled },
}));
