import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { decline_data_privacy } from '@/analytics/events/signIn';
import { screenHistory } from '@/analytics/screenHistory';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { StartTime } from '@/core/routes';
import { useRouteParams } from '@/core/useRouteParams';
import { termsTexts as texts } from '@/education/termsTexts';
import { authScreenTestIds } from '@/education/testIds';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { WordMark } from '@/ui/components/WordMark';
import { Dialog } from '@/ui/modals/Dialog';
import { TextSize, Typography } from '@/ui/styles/typography';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface TermsTemplateProps {
  mainHeading: string;
  /** The title above the text of the document. The screen's header shows `mainHeading`. */
  title?: string;
  screenName: string;
  handleAccept: () => void;
  children: ReactNode;
}

const ids = authScreenTestIds.TERMS_TEMPLATE_SCREEN;

/** Terms to read, with buttons to agree and to refuse. */
export const TermsTemplate = ({
  mainHeading,
  title = texts.LICENSE_AGREEMENT_TITLE,
  screenName,
  handleAccept,
  children,
}: TermsTemplateProps) => {
  const styles = useStyles();
  const { startTimeTTI } = useRouteParams<{ startTimeTTI?: StartTime }>();
  const [openedAt] = useState(() => Date.now());
  const [isRefused, setRefused] = useState(false);
  // The screen history adds a screen only after it is drawn. So `currentScreen` is still the previous screen here.
  const [openedFrom] = useState(() => screenHistory().currentScreen);
  useViewComponentTTI({
    predicate: !openedFrom.includes(screenNames.SignUpFlow.DataPrivacyActivity),
    isDoneTTI: useRef(false),
    screenName,
    startTime: startTimeTTI ?? getCurrentTime(),
  });

  const refuse = () => {
    decline_data_privacy({ parameters: { time_spent: Date.now() - openedAt, current_screen_name: screenName } });
    setRefused(true);
  };
  const close = () => setRefused(false);
  return (
    <OrderTemplate headerTitle={mainHeading} screenName={screenName}>
      <Text style={styles.prompt} {...getID(screenName + ids.TITLE_CONTAINER)}>
        {texts.BEFORE_YOU_START_READ_T_AND_C}
      </Text>
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        {...getID(screenName + ids.TEMPLATE_CONTAINER)}
      >
        <View style={styles.sign}>
          <WordMark size={40} />
        </View>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {children}
      </ScrollView>
      <ScreenFoot>
        <LargeButton label={texts.ACCEPT} onPress={handleAccept} buttonTestID={screenName + ids.ACCEPT_BUTTON} />
        <LargeButton
          isPlain
          label={texts.DO_NOT_ACCEPT}
          onPress={refuse}
          buttonTestID={screenName + ids.DO_NOT_ACCCEPT_BUTTON}
        />
      </ScreenFoot>
      <Dialog
        isVisible={isRefused}
        onCloseModal={close}
        title={texts.SORRY}
        message={texts.CANT_GO_ON}
        primary={{ label: appStrings.GO_BACK_SMALL, onPress: close }}
      />
    </OrderTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  prompt: {
    ...Typography.regularText,
    ...TextSize.row,
    paddingVertical: 8,
    paddingHorizontal: 14,
    textAlign: 'center',
    color: theme.textMid,
    backgroundColor: theme.highlight,
  },
  page: { flex: 1 },
  content: { paddingVertical: 20 },
  sign: { alignItems: 'center' },
  title: {
    ...Typography.boldText,
    ...TextSize.title,
    marginVertical: 16,
    marginHorizontal: 16,
    textAlign: 'center',
    color: theme.textHigh,
  },
}));
