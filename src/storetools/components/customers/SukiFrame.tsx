import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { lineLimit } from '@/ui/styles/dimensions';
import { SimpleTemplate, type SimpleTemplateProps } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { useSukiStyles } from './sukiStyles';

interface SukiFrameProps extends Pick<SimpleTemplateProps, 'screenName' | 'onPressBack' | 'testID'> {
  title: string;
  titleID?: string;
  /** Shown beside the title. */
  headerItem?: ReactNode;
  /** Shown under the title. It doesn't scroll. */
  heading?: ReactNode;
  children: ReactNode;
  /** The buttons at the bottom. */
  foot?: ReactNode;
}

/** The frame of the customer book's screens: a back button, a large title, the content and the buttons. */
export const SukiFrame = ({ title, titleID, headerItem, heading, children, foot, ...frame }: SukiFrameProps) => {
  const styles = useSukiStyles();
  return (
    <SimpleTemplate {...frame} showCartButton={false}>
      <View style={styles.sukiContainer}>
        <View style={layout.title}>
          <Text
            style={styles.sukiTitle}
            accessibilityRole="header"
            numberOfLines={lineLimit(2)}
            // The title can be a customer's name.
            {...getFullStoryClass()}
            {...getID(titleID)}
          >
            {title}
          </Text>
          {headerItem}
        </View>
        {heading}
      </View>
      <View style={layout.content}>{children}</View>
      {foot && (
        <View style={styles.foot}>
          <ScreenFoot>{foot}</ScreenFoot>
        </View>
      )}
    </SimpleTemplate>
  );
};

const layout = {
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  content: { flex: 1 },
} as const;
