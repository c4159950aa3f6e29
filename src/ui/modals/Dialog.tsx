import type { ReactNode } from 'react';
import { type DimensionValue, ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { ZTButtonProps } from '@/ui/buttons/ZTButton';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { type WayOut, ZTModal, type ZTModalProps } from './ZTModal';

interface Content extends Pick<ZTModalProps, 'isVisible' | 'animationType'> {
  /** Gives the dialog the colour of the screen, not white. */
  isDark?: boolean;
  width?: DimensionValue;
  cardStyles?: StyleProp<ViewStyle>;
  picture?: ReactNode;
  title?: string;
  message?: string;
  /** Shown between the message and the buttons. */
  children?: ReactNode;
  primary?: ZTButtonProps;
  secondary?: ZTButtonProps;
  /** The start of the ids of the card, the title and the message. */
  testID?: string;
}

export type DialogProps = Content & WayOut;

/** The frame of the app's dialogs: a card with a picture, a few words and up to two buttons. */
export const Dialog = ({
  isDark = false,
  width = '88%',
  cardStyles,
  picture,
  title,
  message,
  children,
  primary,
  secondary,
  testID = '',
  ...layer
}: DialogProps) => {
  const styles = useStyles();
  const card = [
    styles.card,
    isDark ? styles.dark : styles.paper,
    { width },
    typeof width === 'number' && styles.fixed,
    cardStyles,
  ];
  const hasSecond = secondary && secondary.isVisible !== false;
  return (
    <ZTModal {...layer} aria-label={title} hasContainer containerStyles={card} containerTestID={testID || undefined}>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        alwaysBounceVertical={false}
        accessibilityRole="alert"
      >
        {picture}
        {title === undefined ? null : (
          <Text style={[styles.title, isDark && styles.darkTitle]} {...getID(testID && `${testID}-title`)}>
            {title}
          </Text>
        )}
        {message === undefined ? null : (
          <Text style={[styles.message, isDark && styles.darkMessage]} {...getID(testID && `${testID}-content`)}>
            {message}
          </Text>
        )}
        {children}
      </ScrollView>
      <View style={[styles.buttons, !hasSecond && styles.lastFilled]}>
        {primary && <LargeButton {...primary} />}
        {hasSecond && <LargeButton isPlain {...secondary} />}
      </View>
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  card: { maxWidth: 420, maxHeight: '90%', marginHorizontal: 0, borderRadius: 12 },
  /** A fixed width may be too wide for a narrow phone. */
  fixed: { maxWidth: '92%' },
  paper: { backgroundColor: theme.colorBGTextHigh },
  dark: { borderWidth: 1, borderColor: theme.borderPrimary, backgroundColor: theme.surface },
  scroll: { flexGrow: 0 },
  content: { ...Containers.columnStartCenter, paddingTop: 24, paddingHorizontal: 20 },
  title: { ...Typography.boldText, ...TextSize.title, marginTop: 14, textAlign: 'center', color: theme.lightBGHigh },
  message: { ...Typography.regularText, ...TextSize.lead, marginTop: 4, textAlign: 'center', color: theme.lightBGMid },
  darkTitle: { color: theme.textHigh },
  darkMessage: { color: theme.textMid },
  buttons: { paddingTop: 20, paddingBottom: 8, paddingHorizontal: 20 },
  lastFilled: { paddingBottom: 20 },
}));
