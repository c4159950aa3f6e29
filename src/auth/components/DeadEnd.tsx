import { Text, View } from 'react-native';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';
import { HotlineButton } from './HotlineButton';

interface DeadEndProps {
  /** A key of `illustrationNames`. */
  illustration: string;
  title: string;
  /** One text in pieces; those in brackets stand out. */
  text: readonly (string | readonly [strong: string])[];
  screenName: string;
  buttonName?: string;
}

/** Says why a sign-in ends here. Only the hotline can help. */
export const DeadEnd = ({ illustration, title, text, ...button }: DeadEndProps) => {
  const styles = useStyles(build);
  return (
    <>
      <View style={styles.content}>
        <ZTIcons icon={illustration} />
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        <Text style={styles.text}>
          {text.map((piece, index) =>
            typeof piece === 'string' ? (
              piece
            ) : (
              <Text key={index} style={styles.strong}>
                {piece}
              </Text>
            ),
          )}
        </Text>
      </View>
      <View style={styles.foot}>
        <HotlineButton {...button} />
      </View>
    </>
  );
};

const build = (theme: Palette) =>
  ({
    content: { ...Containers.columnCenterCenter, flex: 1, paddingHorizontal: 24 },
    title: {
      ...Typography.boldText,
      paddingTop: 24,
      fontSize: 20,
      lineHeight: 32,
      textAlign: 'center',
      color: theme.textHigh,
    },
    text: {
      ...Typography.regularText,
      paddingTop: 8,
      fontSize: 15,
      lineHeight: 24,
      textAlign: 'center',
      color: theme.textMid,
    },
    strong: { ...Typography.boldText, fontSize: 15, color: theme.textPrimary },
    foot: { paddingHorizontal: 20, paddingVertical: 14 },
  }) as const;
