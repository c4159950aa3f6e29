import { Pressable, ScrollView, Text } from 'react-native';
import type { Navigation } from '@/core/navigation';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

const build = (theme: Palette) =>
  ({
    ground: { flex: 1, backgroundColor: theme.surface },
    content: { flexGrow: 1, justifyContent: 'center', padding: 24, gap: 12 },
    title: { color: theme.textHigh, fontSize: 24, lineHeight: 34 },
    note: { color: theme.textMid, fontSize: 13, lineHeight: 22 },
    back: { color: theme.textPrimary, fontSize: 16, lineHeight: 44 },
  }) as const;

interface Props {
  route: { name: string; params: object };
  navigation: Navigation;
}

/** Stands in a development build for a screen that isn't there yet. */
export const PlaceholderScreen = ({ route, navigation }: Props) => {
  const styles = useStyles(build);
  return (
    <ScrollView style={styles.ground} contentContainerStyle={styles.content}>
      <Text style={styles.title}>{route.name}</Text>
      <Text style={styles.note}>Development build: this screen is not there yet.</Text>
      <Text style={styles.note}>{JSON.stringify(route.params, null, 2)}</Text>
      {navigation.canGoBack() && (
        <Pressable accessibilityRole="button" onPress={() => navigation.goBack()}>
          <Text style={styles.back}>Back</Text>
        </Pressable>
      )}
    </ScrollView>
  );
};
