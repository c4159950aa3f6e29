import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const images: Readonly<Record<string, string>> = {
  question: illustrationNames.SHOP_QUESTION,
  block: illustrationNames.SECURITY,
  pending: illustrationNames.PENDING,
  security_questions_icon: illustrationNames.UNLOCK,
};

export interface ImageTextProps {
  /** A name of this table, or one of `illustrationNames`. */
  image?: string;
  heading: string;
  getDescription: () => ReactNode;
  /** Takes the place of the image. */
  renderImgComponent?: () => ReactNode;
}

/** An illustration with a heading and a text under it, in the middle of the screen. */
export const ImageText = ({ image = 'question', heading, getDescription, renderImgComponent }: ImageTextProps) => {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      {renderImgComponent ? renderImgComponent() : <ZTIcons icon={images[image] ?? image} />}
      <Text style={styles.heading} accessibilityRole="header">
        {heading}
      </Text>
      <Text style={styles.description}>{getDescription()}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  column: { ...Containers.columnCenterCenter, paddingHorizontal: 24 },
  heading: {
    ...Typography.boldText,
    paddingTop: 24,
    fontSize: 20,
    lineHeight: 32,
    textAlign: 'center',
    color: theme.textHigh,
  },
  description: {
    ...Typography.regularText,
    paddingTop: 8,
    fontSize: 15,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.textMid,
  },
}));
