import { Pressable, Text, View } from 'react-native';
import { createTexts } from '@/core/texts';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

const texts = createTexts({
  TITLE: ['Hindi mabuksan ang page', 'This page could not be opened'],
  HINT: ['I-check ang internet mo, tapos subukan ulit.', 'Check your internet, then try again.'],
  TRY_AGAIN: ['Subukan ulit', 'Try again'],
});

const build = (theme: Palette) =>
  ({
    ground: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: theme.surface },
    title: { color: theme.textHigh, fontSize: 17, lineHeight: 28, textAlign: 'center' },
    hint: { color: theme.textMid, fontSize: 13, lineHeight: 22, textAlign: 'center' },
    button: {
      height: 52,
      marginTop: 20,
      paddingHorizontal: 28,
      borderRadius: 10,
      justifyContent: 'center',
      backgroundColor: theme.primaryBase,
    },
    label: { color: theme.colorBGTextHigh, fontSize: 16, lineHeight: 24 },
  }) as const;

export const ScreenLoadFailed = ({ onTryAgain }: { onTryAgain: () => void }) => {
  const styles = useStyles(build);
  return (
    <View style={styles.ground}>
      <Text style={styles.title}>{texts.TITLE}</Text>
      <Text style={styles.hint}>{texts.HINT}</Text>
      <Pressable accessibilityRole="button" onPress={onTryAgain} style={styles.button}>
        <Text style={styles.label}>{texts.TRY_AGAIN}</Text>
      </Pressable>
    </View>
  );
};
