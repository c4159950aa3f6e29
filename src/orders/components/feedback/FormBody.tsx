import { Text, View } from 'react-native';
import { QUESTION_TYPES } from '@/contract/feedback';
import { feedbackTexts as texts } from '@/orders/feedbackTexts';
import type { FeedbackQuestion } from '@/orders/rules/feedbackAnswer';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { ZTTextArea } from '@/ui/fields/ZTTextArea';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface FormBodyProps {
  questionBody?: FeedbackQuestion;
  isOptionChecked: (option: string) => boolean;
  /** Returns the function that runs after a press on the option's box. */
  handleCheckBoxInputChange: (option: string) => () => void;
  showTextArea?: boolean;
  setText: (text: string) => void;
  text: string;
}

/** One question, with options to tick or a field for the owner's own words. */
export const FormBody = ({
  questionBody,
  isOptionChecked,
  handleCheckBoxInputChange,
  showTextArea = false,
  setText,
  text,
}: FormBodyProps) => {
  const styles = useStyles();
  if (!questionBody) return null;
  const { type, title, options } = questionBody;
  const isChoice = type === QUESTION_TYPES.CHECK_BOX;
  return (
    <View>
      {isChoice ? (
        options?.map((option) => (
          <ZTCheckbox
            key={option}
            data={{ label: option, value: isOptionChecked(option) }}
            useValueFromScreen
            onChecked={handleCheckBoxInputChange(option)}
          />
        ))
      ) : (
        <Text style={styles.title}>{title}</Text>
      )}
      {(showTextArea || !isChoice) && (
        <ZTTextArea
          label={texts.ISULA_ANG_DAHILAN}
          placeholder={texts.WRITE_HERE}
          value={text}
          onChangeText={setText}
          characterLimit={0}
          textInputStyles={styles.reason}
          textAreaID="order-feedback-reason"
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, marginBottom: 12, color: theme.textHigh },
  reason: { height: 106 },
}));
