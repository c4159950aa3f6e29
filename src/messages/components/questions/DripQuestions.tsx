import { useCallback, useRef, useState } from 'react';
import { type StyleProp, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { view_survey } from '@/analytics/events/engagement';
import { useClickCRMBanner, view_CRM_banner } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { customBannerIds, useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { type DripQuestionRecord, dripQuestionTypes } from '@/contract/records/dripQuestion';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { useGetDripQuestions } from '@/messages/requests/dripQuestions';
import { texts } from '@/messages/texts';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Spacing } from '@/ui/styles/spacing';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { canBeAnswered, DripQuestionsFooter } from './DripQuestionsFooter';
import { DripQuestionsSuccess } from './DripQuestionsSuccess';

interface DripQuestionsProps {
  /** True if the answer puts products of the morning deals into the cart. Then no thanks are shown. */
  isFromSevenAmDeals?: boolean;
  /** Replaces the usual thanks after an answer. */
  successMessage?: string;
  /**
   * Runs after the answer, even if sending it has failed. For the morning deals, it also runs if there is no question.
   */
  onSuccess?: () => void;
  /** The nudge that shows the question. Events contain the nudge's name. */
  nextActionNudge?: MarketingToolRecord;
  screenName?: string;
  customStyles?: StyleProp<ViewStyle>;
}

/** Asks the owner a short question. Each visit to the screen loads the next question. */
export const DripQuestions = ({
  isFromSevenAmDeals = false,
  successMessage,
  onSuccess,
  nextActionNudge,
  screenName = '',
  customStyles,
}: DripQuestionsProps) => {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { runClickCRMBannerEvent } = useClickCRMBanner();
  const { runViewCRMBannerEvent } = view_CRM_banner();
  const [question, setQuestion] = useState<DripQuestionRecord>();
  const [isAnswered, setIsAnswered] = useState(false);
  const [isLoading, setIsLoading] = useState(isFromSevenAmDeals);
  const [message, setMessage] = useState('');
  const isViewed = useRef(false);
  const isInFront = useRef(false);
  const [entry] = question?.form ?? [];

  const eventScreen = () => screenName || (screenHistory().currentScreen ?? '');
  const isOnBannerScreen = () =>
    String(screenHistory().currentScreen).includes(screenName || screenNames.OrderCompleteActivity);
  const banner = () => ({
    banner_id: nextActionNudge?.name ?? '',
    otherParams: { banner_type: customBannerIds.DRIPQUESTIONS, current_screen_name: eventScreen() },
  });
  const tellViewed = (shown: DripQuestionRecord) => {
    isViewed.current = true;
    view_survey({
      parameters: {
        'Survey Name': useCases.DripQuestionsSurvey,
        'Field Name': shown.form?.[0]?.fieldName ?? '',
        'Question Title': shown.form?.[0]?.title ?? '',
        current_screen_name: eventScreen(),
      },
    });
  };

  /** Without a question that the owner can answer, the products of the morning deals go into the cart at once. */
  const goOnWithout = () => {
    if (isFromSevenAmDeals && isInFront.current) onSuccess?.();
  };
  const { getDripQuestionsGQL } = useGetDripQuestions({
    onCompleted: (next) => {
      if (!isInFront.current) return;
      setQuestion(next);
      setIsAnswered(false);
      if (!next || (isFromSevenAmDeals && !canBeAnswered(next))) return goOnWithout();
      if (isFromSevenAmDeals) setIsLoading(false);
      if (!isOnBannerScreen()) return;
      runViewCRMBannerEvent(banner());
      tellViewed(next);
    },
    onFailed: goOnWithout,
  });
  const fetchNext = useEffectEvent(() => {
    getDripQuestionsGQL();
  });
  useScreenFocusEffect(
    useCallback(() => {
      isInFront.current = true;
      fetchNext();
      return () => {
        isInFront.current = false;
        isViewed.current = false;
        setQuestion(undefined);
        setIsAnswered(false);
      };
    }, []),
  );

  const start = () => {
    setIsLoading(true);
    setIsAnswered(false);
  };
  const complete = () => {
    onSuccess?.();
    if (!isFromSevenAmDeals) {
      const areSeveral = entry?.type === dripQuestionTypes.MULTI_SELECT;
      setMessage(successMessage ?? (areSeveral ? texts.THANKS_FOR_YOUR_ANSWERS : texts.THANKS_FOR_YOUR_ANSWER));
      setIsAnswered(true);
      setIsLoading(false);
      setQuestion(undefined);
    }
    if (isOnBannerScreen()) runClickCRMBannerEvent(banner());
  };

  const content = () => {
    if (isAnswered) return <DripQuestionsSuccess successMessage={message} />;
    if (isLoading) {
      return (
        <View style={styles.loader}>
          <ZTLoader loadingText="" />
        </View>
      );
    }
    return question ? (
      <>
        <View style={[styles.header, isFromSevenAmDeals && styles.morning]}>
          <Text style={styles.title}>{entry?.title}</Text>
        </View>
        <View style={styles.answers}>
          <DripQuestionsFooter
            key={question.id}
            selectedQuestion={question}
            onComplete={complete}
            onStart={start}
            screenName={eventScreen()}
          />
        </View>
      </>
    ) : null;
  };
  const shown = content();
  if (!shown) return null;
  return (
    <InViewport
      style={[styles.card, { maxWidth: Math.min(width, 480) - 2 * Spacing.sectionPaddingHorizontal }, customStyles]}
      onEnter={() => {
        if (question && entry && !isViewed.current) tellViewed(question);
      }}
    >
      {shown}
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardEdge(theme),
    alignSelf: 'center',
    width: '100%',
    overflow: 'hidden',
    backgroundColor: theme.surface,
  },
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: 14,
    backgroundColor: theme.highlight,
  },
  morning: { backgroundColor: theme.warningBG },
  title: { ...Typography.boldText, ...TextSize.row, textAlign: 'center', color: theme.textHigh },
  answers: { paddingVertical: 16, paddingHorizontal: 8 },
  loader: { height: 150 },
}));
