import { ScrollView, Text } from 'react-native';
import type { CancellationReason } from '@/contract/records/order';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { RadioMark } from '@/ui/fields/RadioMark';
import { modalTestIds } from '@/ui/modals/modalTestIds';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface ReasonsListProps {
  reasons: readonly CancellationReason[];
  chosenId?: string;
  onCheckedChanged: (reason: CancellationReason) => void;
  testID?: string;
}

export const ReasonsList = ({ reasons, chosenId, onCheckedChanged, testID = '' }: ReasonsListProps) => {
  const styles = useStyles();
  return (
    <ScrollView style={styles.list} accessibilityRole="radiogroup">
      {reasons.map((reason, index) => (
        <TouchableOpacity
          key={reason.id}
          style={styles.row}
          onPress={() => onCheckedChanged(reason)}
          accessibilityRole="radio"
          aria-checked={reason.id === chosenId}
          {...getID(`${testID}${modalTestIds.CANCEL_ORDER.REASON}-${index}`)}
        >
          <Text style={styles.message}>{reason.message}</Text>
          <RadioMark isSelected={reason.id === chosenId} />
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  list: { flexGrow: 0, maxHeight: 192 },
  row: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 48 },
  message: { ...Typography.regularText, ...TextSize.lead, flex: 1, color: theme.textHigh },
}));
