import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SimpleTemplate, type SimpleTemplateProps } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';
import { ImageText, type ImageTextProps } from './ImageText';

interface MessageScreenProps
  extends ImageTextProps,
    Pick<
      SimpleTemplateProps,
      'screenName' | 'metaDataParam' | 'otherViewScreenParams' | 'onPressBack' | 'showHeader' | 'iconName' | 'iconText'
    > {
  /** Shown under the text. */
  children?: ReactNode;
  /** Stays in sight at the bottom. */
  footer?: ReactNode;
}

/** A screen with a message and few buttons. */
export const MessageScreen = ({
  image,
  heading,
  getDescription,
  renderImgComponent,
  children,
  footer,
  ...frame
}: MessageScreenProps) => (
  <SimpleTemplate backgroundColor={useTheme().surface} showCartButton={false} {...frame}>
    <ScrollView contentContainerStyle={styles.content}>
      <ImageText
        image={image}
        heading={heading}
        getDescription={getDescription}
        renderImgComponent={renderImgComponent}
      />
      {children}
    </ScrollView>
    {footer ? <View style={styles.footer}>{footer}</View> : null}
  </SimpleTemplate>
);

const styles = {
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
  footer: { paddingHorizontal: 20, paddingVertical: 14 },
} as const;
