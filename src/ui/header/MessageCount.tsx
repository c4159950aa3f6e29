import { useEffect } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { nativeBridge } from '@/core/nativeBridge';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { UnreadMessages } from './UnreadMessages';

const Badge = ({ count, containerStyles }: { count: number; containerStyles?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  useEffect(() => {
    nativeBridge.nativeSavePreferences({ unread_messages_count: count });
    nativeBridge.nativeShowUnreadNotification();
  }, [count]);
  if (!count) return null;
  return (
    <View style={[styles.badge, containerStyles]}>
      <Text style={styles.count} numberOfLines={1} allowFontScaling={false}>
        {count > 99 ? '99+' : count}
      </Text>
    </View>
  );
};

/** The number of unread messages, at the top right of the parent element. */
export const MessageCount = ({ containerStyles }: { containerStyles?: StyleProp<ViewStyle> }) => (
  <UnreadMessages>{(count) => <Badge count={Number(count)} containerStyles={containerStyles} />}</UnreadMessages>
);

const useStyles = createStyles((theme) => ({
  badge: {
    ...Containers.columnCenterCenter,
    position: 'absolute',
    top: '5%',
    right: '30%',
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 50,
    backgroundColor: theme.negativeText,
  },
  count: { ...Typography.boldText, fontSize: 10, lineHeight: 14, color: theme.colorBGTextHigh },
}));
