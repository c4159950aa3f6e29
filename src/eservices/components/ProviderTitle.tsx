import { Text, View } from 'react-native';
import { ZTImage } from '@/ui/components/ZTImage';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Shows in the header who gets the customer's money. */
export const ProviderTitle = ({ name, image }: { name?: string; image?: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <ZTImage source={{ uri: image }} customStyles={styles.logo} resizeMode="contain" />
      <Text style={styles.name} numberOfLines={2} accessibilityRole="header">
        {name}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, width: '100%' },
  logo: { width: 42, height: 42, borderRadius: 10, backgroundColor: theme.colorBGTextHigh },
  name: { ...Typography.boldText, flex: 1, fontSize: 16, lineHeight: 22, color: theme.darkHeaderText },
}));
