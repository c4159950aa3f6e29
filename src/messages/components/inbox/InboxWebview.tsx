import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type MessagePage, messageWords } from '@/messages/rules/messageContent';
import { WebView } from '@/platform/views/webView';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { mayOpenPage } from '@/ui/webPages/mayOpenPage';
import type { InboxImageProps } from './InboxImage';

const usualHeight = 290;

/**
 * The page sends its height to the app. The app then shows the whole page, so the owner doesn't have to scroll in it.
 */
const tellHeight = `
  document.body.style.background = '#fff';
  new ResizeObserver(() => ReactNativeWebView.postMessage(String(document.body.scrollHeight))).observe(document.body);`;

/** A web page in place of a message's picture. If the message has a link, a press on the page opens it. */
export const InboxWebview = memo(({ page, item, onPress }: InboxImageProps & { page: MessagePage }) => {
  const [height, setHeight] = useState(usualHeight);
  const { subject, text } = messageWords(item);
  const isLong = page.type === 'html';
  return (
    <View style={{ height }}>
      <WebView
        address={page.url}
        isPrivate
        isSealed
        playsInline
        mayOpen={mayOpenPage}
        script={isLong ? tellHeight : undefined}
        hears={isLong ? [page.url] : []}
        onMessage={(told) => setHeight(Number(told) || usualHeight)}
      />
      {item.redirect_to ? (
        <TouchableOpacity
          style={StyleSheet.absoluteFill}
          onPress={onPress}
          accessibilityRole="button"
          accessibilityLabel={subject || text}
          testID="message-media"
        />
      ) : null}
    </View>
  );
});
