import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { answer_survey } from '@/analytics/events/engagement';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { CashManagerSurveyItems } from '@/storetools/components/firstRun/CashManagerSurveyItems';
import { FirstRunFrame } from '@/storetools/components/firstRun/FirstRunFrame';
import { SURVEY_ITEMS } from '@/storetools/rules/cashManager/firstRun';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = 'CashManagerSurvey';
const prefix = ids.CASH_MANAGER_SURVEY_PREFIX;
const { HEADER, RADIO_BTN, MAABOT_INPUT_FIELD, CONTINUE_BTN } = ids.CASH_MANAGER_SURVEY_SCREEN;

/** Asks what the owner expects of the cash manager. The answers are sent only as an event. */
const CashManagerSurvey = ({ route: { params }, navigation }: ScreenProps<'CashManagerSurvey'>) => {
  const styles = useStyles();
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const [answer, setAnswer] = useState('');
  const toggle = (id: string) =>
    setTicked((before) => (before.includes(id) ? before.filter((other) => other !== id) : [...before, id]));
  return (
    <FirstRunFrame
      screenName={screenName}
      fromScreen={params.fromScreen}
      navigation={navigation}
      testID={prefix}
      buttonTestID={prefix + CONTINUE_BTN}
      buttonLabel={appStrings.CONTINUE}
      isButtonDisabled={!answer && !ticked.length}
      answers={{ answerText: answer, selected: ticked.join(',') }}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.title} accessibilityRole="header" {...getID(prefix + HEADER)}>
          {texts.SURVEY_TITLE}
        </Text>
        <Text style={styles.subtitle}>{texts.SURVEY_SUBTITLE}</Text>
        {SURVEY_ITEMS.map((item, index) => (
          <CashManagerSurveyItems
            key={item.id}
            surveryItem={item}
            isSelected={ticked.includes(item.id)}
            onToggle={toggle}
            index={index}
            screenName={screenName}
            testID={prefix + RADIO_BTN}
          />
        ))}
        <ZTTextInput
          label={texts.OTHER_GOAL}
          placeholder={texts.OTHER_GOAL_HINT}
          value={answer}
          onChangeText={setAnswer}
          onBlur={() => answer_survey({ parameters: { answer, current_screen_name: screenName } })}
          containerStyles={styles.other}
          textInputID={prefix + MAABOT_INPUT_FIELD}
        />
      </ScrollView>
    </FirstRunFrame>
  );
};

export default CashManagerSurvey;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: 4, paddingVertical: 12, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  subtitle: { ...Typography.regularText, ...TextSize.text, marginBottom: 8, color: theme.textMid },
  other: { marginTop: 12 },
}));
