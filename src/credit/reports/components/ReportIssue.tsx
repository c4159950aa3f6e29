import { ScrollView, Text, View } from 'react-native';
import { issueTypes } from '@/contract/credit';
import type { IssueTypeRecord } from '@/contract/records/credit';
import { ReportDetailsForm } from '@/credit/components/bills/ReportDetailsForm';
import type { IssueAnswers } from '@/credit/reports/rules/issueReports';
import { reportTexts as texts } from '@/credit/reportTexts';
import { LedraReportIssue } from '@/credit/rules/content/reportIssue';
import { ZTTextArea } from '@/ui/fields/ZTTextArea';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { type ChoiceProps, TransactionChoice } from './TransactionChoice';

interface ReportIssueProps extends Omit<ChoiceProps, 'header' | 'chosen'> {
  issue?: IssueTypeRecord;
  answers: IssueAnswers;
  characterLimit?: number;
  onChangeText: (text: string) => void;
  onDetailsChange: (value: string, name: string) => void;
}

/** The form for the type of problem that the owner has chosen. */
export const ReportIssue = ({
  issue,
  answers,
  characterLimit = 1000,
  onChangeText,
  onDetailsChange,
  testID,
  ...transactions
}: ReportIssueProps) => {
  const styles = useStyles();
  const form = issue?.app_screentype;
  const { details } = LedraReportIssue;
  const head = (title?: string, content?: string) => (
    <>
      <View style={styles.issue} {...getID(`${testID}-${form}`)}>
        <Text style={styles.note}>{texts.ISSUE_REPORTED}</Text>
        <Text style={styles.name}>{issue?.type}</Text>
      </View>
      {title && (
        <Text style={styles.title} {...getID(`${testID}-title`)}>
          {title}
        </Text>
      )}
      {content && <Text style={styles.text}>{content}</Text>}
    </>
  );
  if (form === issueTypes.TRANSACTIONS) {
    return (
      <TransactionChoice
        {...transactions}
        testID={testID}
        chosen={answers.chosen}
        header={head(LedraReportIssue.transactions.title)}
      />
    );
  }
  const hasFields = form === issueTypes.DETAILS || form === issueTypes.GENERIC;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {hasFields ? head(details.title, details.content) : head()}
      <View style={styles.fields} {...getID(`${testID}-content`)}>
        {form === issueTypes.DETAILS && (
          <ReportDetailsForm formValues={answers.details} onChangeText={onDetailsChange} testID={`${testID}-field`} />
        )}
        {form === issueTypes.GENERIC && (
          <ZTTextArea
            value={answers.text}
            onChangeText={onChangeText}
            label={texts.WHAT_HAPPENED}
            numberOfLines={7}
            characterLimit={characterLimit}
            textAreaID={`${testID}-field`}
          />
        )}
      </View>
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: 14, paddingBottom: 16 },
  issue: { padding: 12, marginTop: 12, borderRadius: 12, backgroundColor: theme.highlight },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  name: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  title: { ...Typography.boldText, ...TextSize.title, marginTop: 20, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  fields: { gap: 12, marginTop: 16 },
}));
