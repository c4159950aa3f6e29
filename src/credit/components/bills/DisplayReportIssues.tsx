import { Text } from 'react-native';
import type { IssueTypeRecord } from '@/contract/records/credit';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { RadioMark } from '@/ui/fields/RadioMark';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface DisplayReportIssuesProps {
  issueOptions?: readonly IssueTypeRecord[];
  selectedId?: number;
  handleOnSelection?: (issue: IssueTypeRecord) => void;
  testID?: string;
}

/** The problems with a bill that the owner can report. */
export const DisplayReportIssues = ({
  issueOptions = [],
  selectedId,
  handleOnSelection,
  testID = '',
}: DisplayReportIssuesProps) => {
  const styles = useStyles();
  return issueOptions.map((issue) => (
    <TouchableOpacity
      key={issue.id}
      style={styles.row}
      activeOpacity={0.8}
      onPress={() => handleOnSelection?.(issue)}
      accessibilityRole="radio"
      aria-checked={issue.id === selectedId}
      {...getID(`${testID}-${issue.app_screentype}`)}
    >
      <RadioMark isSelected={issue.id === selectedId} />
      <Text style={styles.label}>{issue.type}</Text>
    </TouchableOpacity>
  ));
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 12, minHeight: 48, paddingVertical: 8 },
  label: { ...Typography.regularText, flex: 1, fontSize: 15, lineHeight: 22, color: theme.textHigh },
}));
