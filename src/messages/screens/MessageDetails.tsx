import { useEffect, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { messageClick, readMessage } from '@/analytics/events/engagement';
import { useViewComponentTTI } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { redirect } from '@/core/links';
import { dispatch } from '@/core/state/store';
import { dateFormats } from '@/core/values/dateFormats';
import { currentUtcDate, formatDate } from '@/core/values/dates';
import { DisplayImageView } from '@/messages/components/inbox/DisplayImageView';
import { RiderRequest } from '@/messages/components/inbox/RiderRequest';
import { messageOptions, messageWords, topUpRequestOf } from '@/messages/rules/messageContent';
import { updateIsReadForMessage } from '@/messages/state/messagesSlice';
import { LinkedText } from '@/ui/components/LinkedText';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.MessageDetailsActivity;

/** Shows a whole message. A press on its picture opens the message's link. */
const MessageDetails = ({ route: { params }, navigation }: ScreenProps<'MessageDetails'>) => {
  const { item, index = -1, ttiStartTime } = params;
  const styles = useStyles();
  const { subject, text } = messageWords(item);
  const requestId = topUpRequestOf(item);
  const event = { message_id: String(item.id), current_screen_name };

  useEffect(() => {
    dispatch(updateIsReadForMessage({ messageId: item.id, index, read_at: currentUtcDate() }));
    readMessage({ parameters: event });
  }, [item.id]);
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: current_screen_name,
    startTime: ttiStartTime,
  });

  const follow = () => {
    messageClick({ parameters: { ...event, label: 'Image' } });
    redirect({ redirect_to: item.redirect_to, ...messageOptions(item) });
  };
  return (
    <SimpleTemplate screenName={current_screen_name} showCartButton={false}>
      <ScrollView contentContainerStyle={styles.page}>
        {requestId ? (
          <RiderRequest item={item} requestId={requestId} navigation={navigation} />
        ) : (
          <DisplayImageView item={item} onPress={follow} />
        )}
        <View style={styles.words}>
          {subject ? (
            <Text style={styles.subject} accessibilityRole="header">
              {subject}
            </Text>
          ) : null}
          <Text style={styles.time}>{formatDate(item.updated_at, dateFormats.MMMDhmmA)}</Text>
          {text ? (
            <LinkedText style={styles.text} selectable onPressLink={(redirect_to) => redirect({ redirect_to })}>
              {text}
            </LinkedText>
          ) : null}
        </View>
      </ScrollView>
    </SimpleTemplate>
  );
};

export default MessageDetails;

const useStyles = createStyles((theme) => ({
  page: { paddingBottom: 24 },
  words: { paddingTop: 12, paddingHorizontal: 14 },
  subject: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  time: { ...Typography.regularText, ...TextSize.text, marginTop: 4, color: theme.textLow },
  text: { ...Typography.regularText, ...TextSize.lead, marginTop: 12, color: theme.mainText },
}));
