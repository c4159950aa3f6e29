import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button, click_popup_button } from '@/analytics/events/popups';
import type { FeedbackType } from '@/contract/feedback';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { FEEDBACK_TYPES } from '@/contract/orders';
import { appStrings } from '@/core/appStrings';
import { useDraft } from '@/core/drafts';
import { feedbackTexts as texts } from '@/orders/feedbackTexts';
import { orderTexts } from '@/orders/orderTexts';
import { useGetFeedbackForms } from '@/orders/requests/useGetFeedbackForms';
import { usePostFeedbackForms } from '@/orders/requests/usePostFeedbackForms';
import { type FeedbackEntry, feedbackAnswer, questionAfter, toggleOption } from '@/orders/rules/feedbackAnswer';
import {
  isGoodRating,
  ORDER_FEEDBACK_CTA_LABEL_DELIVERED,
  ORDER_FEEDBACK_CTA_LABEL_PLACED,
} from '@/orders/rules/orderFeedbackConstants';
import { activitiesTestIds } from '@/orders/testIds';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { Dialog } from '@/ui/modals/Dialog';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { FormBody } from './FormBody';
import { StarRating } from './StarRating';

interface FeedbackFormProps {
  kind: FeedbackType;
  referenceId: string;
  /** Runs if the owner has rated the order, now or earlier. */
  onRated: (isPositive: boolean) => void;
  onLeave: () => void;
}

const prefix = 'order-feedback';
const current_screen_name = screenNames.FeedbackActivity.OrderFeedbackActivity;
const reportPopup = (button: string) =>
  click_popup_button({
    parameters: { 'pop Up Name': 'OrderFeedbackClose', 'Button Name': button, current_screen_name },
  });

/** Asks the owner to rate an order. The owner first gives stars, and then the reasons for them. */
export const FeedbackForm = ({ kind, referenceId, onRated, onLeave }: FeedbackFormProps) => {
  const styles = useStyles();
  const [entry, setEntry] = useDraft<FeedbackEntry>(`feedback on ${kind} ${referenceId}`, { checked: [], text: '' });
  const [isLeaving, setLeaving] = useState(false);
  const { stars, checked, text } = entry;
  const { questionsList, ...forms } = useGetFeedbackForms(kind);
  const { record, postFeedbackForms, isPosting } = usePostFeedbackForms(referenceId, kind, () =>
    onRated(isGoodRating(stars)),
  );
  const known = record.data?.get_feedback;
  const isCompleted = Boolean(known?.meta?.is_completed);
  const isMissing = record.status === 'loaded' && !known?.id;
  useEffect(() => {
    if (isCompleted) onRated(isGoodRating(known?.answers?.no_of_stars));
  }, [isCompleted]);
  useEffect(() => {
    if (!isMissing) return;
    Toast({ message: texts.CANT_BE_RATED });
    onLeave();
  }, [isMissing]);

  const change = (fields: Partial<FeedbackEntry>) => setEntry((before) => ({ ...before, ...fields }));
  const question = questionAfter(questionsList, stars);
  const answer = feedbackAnswer(entry, question);
  const submit = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.SUBMIT_ORDER_FEEDBACK, current_screen_name } });
    postFeedbackForms(answer);
  };
  const isDelivery = kind === FEEDBACK_TYPES.ORDER_DELIVERED;
  const parts = [record, forms];
  const isReady = parts.every(({ status }) => status === 'loaded') && !isMissing && !isCompleted;
  const failed = parts.filter(({ status }) => status === 'failed');
  return (
    <SimpleTemplate
      headerTitle={isDelivery ? ORDER_FEEDBACK_CTA_LABEL_DELIVERED : ORDER_FEEDBACK_CTA_LABEL_PLACED}
      screenName={current_screen_name}
      showCartButton={false}
      onPressBack={() => (stars === undefined ? onLeave() : setLeaving(true))}
    >
      {failed.length > 0 && (
        <View style={styles.failed}>
          <LoadFailed text={texts.FORM_NOT_LOADED} onTryAgain={() => failed.forEach(({ reload }) => void reload())} />
        </View>
      )}
      {!isReady && !failed.length && <ZTLoader />}
      {isReady && (
        <>
          <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
            <Text style={styles.title}>{isDelivery ? texts.HOW_WAS_THE_DELIVERY : texts.HOW_WAS_ORDERING}</Text>
            <Text style={styles.order}>{orderTexts.ORDER_NUMBER + referenceId}</Text>
            <StarRating
              stars={stars}
              onChange={(pressed) => change({ stars: pressed })}
              isDisabled={isPosting}
              testID={prefix}
            />
            {question?.options && question.title && <Text style={styles.question}>{question.title}</Text>}
            <FormBody
              questionBody={question}
              isOptionChecked={(option) => checked.includes(option)}
              handleCheckBoxInputChange={(option) => () => change({ checked: toggleOption(checked, option) })}
              showTextArea={answer.textarea_option_checked}
              setText={(written) => change({ text: written })}
              text={text}
            />
          </ScrollView>
          <ScreenFoot>
            <LargeButton
              label={appStrings.SUBMIT}
              onPress={submit}
              isDisabled={stars === undefined}
              isLoading={isPosting}
              buttonTestID={prefix + activitiesTestIds.ORDER_FEEDBACK.SUBMIT}
            />
          </ScreenFoot>
        </>
      )}
      <Dialog
        isDark
        isVisible={isLeaving}
        onCloseModal={() => setLeaving(false)}
        title={texts.LEAVE_TITLE}
        message={texts.LEAVE_MESSAGE}
        primary={{
          label: texts.KEEP_RATING,
          onPress: () => {
            reportPopup(ButtonNames.FEEDBACK_CLOSE_PRIMARY);
            setLeaving(false);
          },
        }}
        secondary={{
          label: appStrings.LEAVE,
          onPress: () => {
            reportPopup(ButtonNames.FEEDBACK_CLOSE_SECONDARY);
            setLeaving(false);
            onLeave();
          },
        }}
        testID={`${prefix}-leave`}
      />
    </SimpleTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  failed: { paddingHorizontal: 14 },
  content: { paddingVertical: 24, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.header, textAlign: 'center', color: theme.textHigh },
  order: { ...Typography.regularText, ...TextSize.text, marginBottom: 16, textAlign: 'center', color: theme.textMid },
  question: { ...Typography.boldText, ...TextSize.lead, marginTop: 24, marginBottom: 8, color: theme.textHigh },
}));
