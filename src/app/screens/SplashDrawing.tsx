import { View } from 'react-native';
import { WordMark } from '@/ui/components/WordMark';
import { createStyles } from '@/ui/theme/createStyles';

const useStyles = createStyles((theme) => ({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.surface },
}));

export const SplashDrawing = () => (
  <View style={useStyles().ground}>
    <WordMark size={56} />
  </View>
);
