import { Text, View } from 'react-native';
import { messageWords } from '@/messages/rules/messageContent';
import { type InboxMessageRecord, isUnread } from '@/messages/state/messagesSlice';
import { lineLimit } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The text of a message in the inbox. An unread message is highlighted. */
export const DisplayMessagesView = ({ message, time }: { message: InboxMessageRecord; time: string }) => {
  const styles = useStyles();
  const { subject, text } = messageWords(message);
  const isNew = isUnread(message);
  return (
    <View style={styles.words}>
      {subject || isNew ? (
        <View style={styles.line}>
          <Text style={[styles.subject, isNew && styles.newSubject]} numberOfLines={lineLimit(1)}>
            {subject}
          </Text>
          {isNew ? <View style={styles.dot} testID="inbox-unread" /> : null}
        </View>
      ) : null}
      <View style={styles.line}>
        <Text style={[styles.text, isNew && styles.newText]} numberOfLines={1}>
          {text}
        </Text>
        <Text style={styles.time}>{time}</Text>
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  words: { paddingVertical: 10, paddingHorizontal: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  subject: { ...Typography.regularText, flex: 1, fontSize: 14, lineHeight: 22, color: theme.textLow },
  newSubject: { fontFamily: Typography.boldText.fontFamily, color: theme.primaryText },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: theme.unreadMessageBubble },
  text: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 20, color: theme.textLow },
  newText: { color: theme.textHigh },
  time: { ...Typography.regularText, fontSize: 11, lineHeight: 20, textTransform: 'uppercase', color: theme.textLow },
}));
