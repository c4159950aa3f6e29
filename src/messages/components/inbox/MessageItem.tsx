import { memo } from 'react';
import { Text, View } from 'react-native';
import { inboxLabels } from '@/messages/rules/inboxRows';
import type { InboxMessageRecord } from '@/messages/state/messagesSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { imageAssetNames } from '@/ui/theme/themeImages';
import { DisplayMessagesView } from './DisplayMessagesView';

interface MessageItemProps {
  message: InboxMessageRecord;
  /** The message above this one in the list. */
  above?: InboxMessageRecord;
  index: number;
  onItemPress: (message: InboxMessageRecord, index: number) => void;
}

/** A message of the inbox. If it is the first message of a day in the list, that day is written above it. */
export const MessageItem = memo(({ message, above, index, onItemPress }: MessageItemProps) => {
  const styles = useStyles();
  const { day, time } = inboxLabels(message, above);
  return (
    <View style={styles.row}>
      {day ? (
        <Text style={styles.day} accessibilityRole="header">
          {day}
        </Text>
      ) : null}
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => onItemPress(message, index)}
        {...getID(`inbox-message-${index}`)}
      >
        {message.image ? (
          <ZTImage
            source={{ uri: message.image }}
            imageFile={imageAssetNames.DEFAULT_BANNER}
            customStyles={styles.picture}
            isFastImage
          />
        ) : null}
        <DisplayMessagesView message={message} time={time} />
      </TouchableOpacity>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  row: { paddingHorizontal: 14 },
  day: { ...Typography.boldText, ...TextSize.lead, paddingTop: 8, paddingBottom: 8, color: theme.textLow },
  card: { ...cardEdge(theme), overflow: 'hidden', backgroundColor: theme.sectionBodyBackground },
  picture: { width: '100%', height: 104 },
}));
