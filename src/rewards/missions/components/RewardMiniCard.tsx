import { Text, View } from 'react-native';
import { ZTImage } from '@/ui/components/ZTImage';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RewardMiniCardProps {
  name?: string;
  description?: string;
  image?: string;
}

/** The reward of a mission, drawn as a paper ticket. */
export const RewardMiniCard = ({ name, description, image }: RewardMiniCardProps) => {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {image ? <ZTImage source={{ uri: image }} customStyles={styles.picture} resizeMode="cover" /> : null}
      <View style={styles.words}>
        <Text style={styles.name}>{name}</Text>
        {description ? <Text style={styles.text}>{description}</Text> : null}
      </View>
      <View style={[styles.notch, styles.left]} />
      <View style={[styles.notch, styles.right]} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 5,
    paddingVertical: 10,
    paddingHorizontal: 20,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.colorBGTextHigh,
  },
  picture: { width: 48, height: 48 },
  words: { flex: 1 },
  name: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.lightBGHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.lightBGMid },
  notch: {
    position: 'absolute',
    top: '50%',
    width: 18,
    height: 18,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
  left: { left: -10 },
  right: { right: -10 },
}));
