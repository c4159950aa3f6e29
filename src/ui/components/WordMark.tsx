import { memo } from 'react';
import { Text, View } from 'react-native';
import { envConfig } from '@/core/settings/envConfig';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { AppSign } from './AppSign';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { ...Typography.boldText, color: theme.textHigh },
}));

/** The app's logo and name. `size` is the height of the logo. */
export const WordMark = memo(({ size = 32 }: { size?: number }) => {
  const styles = useStyles();
  return (
    <View
      style={[styles.row, { gap: size / 4 }]}
      accessible
      accessibilityRole="image"
      accessibilityLabel={envConfig.app}
    >
      <AppSign size={size} />
      <Text style={[styles.name, { fontSize: size / 2, lineHeight: size }]}>{envConfig.app}</Text>
    </View>
  );
});
