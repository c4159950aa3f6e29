import { Text, View } from 'react-native';
import type { FormField } from '@/contract/records/form';
import { ZTImage } from '@/ui/components/ZTImage';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const ImageView = ({ data, imageID }: { data: FormField; imageID?: string }) => {
  const styles = useStyles();
  const { label, value, width = '100%', height = 80 } = data;
  return (
    <View style={styles.block}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      <ZTImage
        source={{ uri: String(value ?? '') }}
        customStyles={{ width, height }}
        resizeMode="contain"
        testID={imageID}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { paddingBottom: 18 },
  label: { ...Typography.boldText, ...TextSize.lead, paddingBottom: 4, color: theme.textHigh },
}));
