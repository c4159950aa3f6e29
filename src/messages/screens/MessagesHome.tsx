import { useCallback, useEffect, useRef, useState } from 'react';
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { viewMessage } from '@/analytics/events/engagement';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useScreenReturn } from '@/core/screenFocus';
import { MessageHomeSkelton } from '@/messages/components/inbox/MessageHomeSkelton';
import { MessageItem } from '@/messages/components/inbox/MessageItem';
import { NoMessagesView } from '@/messages/components/inbox/NoMessagesView';
import { useGetAppInbox } from '@/messages/requests/useGetAppInbox';
import { type InboxMessageRecord, messagesSlice } from '@/messages/state/messagesSlice';
import { texts } from '@/messages/texts';
import { answered } from '@/services/requests/requestFailure';
import { useLoad } from '@/services/requests/useLoad';
import { LoadedList } from '@/ui/lists/LoadedList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.MessagesActivity;
/** The list is drawn again only when the messages have stayed the same for this many milliseconds. */
const pause = 500;

/** The messages in the inbox. Changes appear only after a short pause, several at a time. */
const useSettledMessages = () => {
  const messages = useSelector(messagesSlice.selectors.messages);
  const [settled, setSettled] = useState<readonly InboxMessageRecord[]>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(messages), pause);
    return () => clearTimeout(timer);
  }, [messages]);
  return settled;
};

/** All messages for the store, sorted by day. */
const MessagesHome = ({ route: { params }, navigation }: ScreenProps<'MessagesHome'>) => {
  const styles = useStyles();
  const { messagesGradientBG } = useTheme();
  const { runScrollScreen } = useScrollScreen();
  const { fetchMessages } = useGetAppInbox();
  const inbox = useLoad(async () => answered((await fetchMessages()).data));
  useScreenReturn(inbox.reload);
  const messages = useSettledMessages();

  useViewComponentTTI({
    predicate: messages !== undefined && params.ttiTimeStart !== undefined,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.MESSAGES_ACTIVITY.messagesList,
    startTime: params.ttiTimeStart,
    count: messages?.length,
  });

  const onItemPress = useCallback(
    (message: InboxMessageRecord, index: number) => {
      const message_id = String(message.id);
      const time = new Date().toUTCString();
      viewMessage({ parameters: { message_id, comms_msg_id: message_id, time, current_screen_name } });
      navigation.navigate('MessageDetails', { item: message, index, ttiStartTime: getCurrentTime() });
    },
    [navigation],
  );
  const renderItem = useCallback(
    ({ item, index }: { item: InboxMessageRecord; index: number }) => (
      <MessageItem message={item} above={messages?.[index - 1]} index={index} onItemPress={onItemPress} />
    ),
    [messages, onItemPress],
  );

  return (
    <SimpleTemplate
      screenName={current_screen_name}
      showCartButton={false}
      showChatButton
      gradientBackground={messagesGradientBG.show}
      gradientColors={messagesGradientBG.colors}
    >
      <LoadedList
        loaded={messages ? inbox : { ...inbox, status: 'loading' }}
        data={messages}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderItem}
        ListHeaderComponent={
          <Text style={styles.title} accessibilityRole="header">
            {appStrings.UPDATES}
          </Text>
        }
        contentContainerStyle={styles.list}
        onScroll={runScrollScreen}
        skeleton={<MessageHomeSkelton />}
        empty={<NoMessagesView />}
        failedText={texts.MESSAGES_NOT_LOADED}
      />
    </SimpleTemplate>
  );
};

export default MessagesHome;

const useStyles = createStyles((theme) => ({
  list: { gap: 12, paddingBottom: 24 },
  title: { ...Typography.boldText, ...TextSize.page, paddingHorizontal: 14, color: theme.textHigh },
}));
