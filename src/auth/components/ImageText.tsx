import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PageHeading } from '@/ui/components/PageHeading';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';

const images: Readonly<Record<string, string>> = {
  question: illustrationNames.SHOP_QUESTION,
  block: illustrationNames.SECURITY,
  pending: illustrationNames.PENDING,
  security_questions_icon: illustrationNames.UNLOCK,
};

export interface ImageTextProps {
  /** A key of `images`, or one of `illustrationNames`. */
  image?: string;
  heading: string;
  getDescription: () => ReactNode;
  /** Returns what to show instead of `image`. */
  renderImgComponent?: () => ReactNode;
}

/** An illustration with a heading and a text under it, in the middle of the screen. */
export const ImageText = ({ image = 'question', heading, getDescription, renderImgComponent }: ImageTextProps) => (
  <View style={styles.column}>
    <PageHeading
      picture={renderImgComponent ? renderImgComponent() : <ZTIcons icon={images[image] ?? image} />}
      title={heading}
      text={getDescription()}
    />
  </View>
);

const styles = { column: { paddingHorizontal: 20 } };
