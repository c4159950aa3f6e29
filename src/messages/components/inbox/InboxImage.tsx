import { useState } from 'react';
import { Image } from 'react-native';
import { BANNER_PERCENTAGE_HEIGHT } from '@/contract/layout';
import { messageWords } from '@/messages/rules/messageContent';
import type { InboxMessageRecord } from '@/messages/state/messagesSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { createStyles } from '@/ui/theme/createStyles';
import { imageAssetNames } from '@/ui/theme/themeImages';

export interface InboxImageProps {
  item: InboxMessageRecord;
  /** The owner can press the picture only if the message has a link. */
  onPress: () => void;
}

/** A message's picture. When the picture has loaded, its frame takes the picture's proportions. */
export const InboxImage = ({ item, onPress }: InboxImageProps) => {
  const styles = useStyles();
  const { subject, text } = messageWords(item);
  const [aspectRatio, setAspectRatio] = useState(1 / BANNER_PERCENTAGE_HEIGHT);
  return (
    <TouchableOpacity
      onPress={onPress}
      disabled={!item.redirect_to}
      activeOpacity={0.8}
      accessibilityRole={item.redirect_to ? 'button' : 'image'}
      accessibilityLabel={subject || text}
      testID="message-media"
    >
      <ZTImage
        source={{ uri: item.image }}
        imageFile={imageAssetNames.DEFAULT_BANNER}
        customStyles={[styles.picture, { aspectRatio }]}
        onLoad={() => {
          if (item.image) Image.getSize(item.image, (width, height) => height && setAspectRatio(width / height));
        }}
      />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  picture: { width: '100%', backgroundColor: theme.alabaster },
}));
