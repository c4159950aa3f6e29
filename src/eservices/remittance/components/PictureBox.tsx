import { Image, Text, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { iconNames } from '@/contract/names/iconNames';
import { ensureFileURI } from '@/core/values/ensureFileURI';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface PictureBoxProps {
  label: string;
  picture?: string;
  /** The label of the button: `first` while there is no picture, and `again` once there is one. */
  words: readonly [first: string, again: string];
  icon: string;
  onPress: () => void;
  testID: string;
}

/** Shows a customer's picture, or an empty box for it. */
export const PictureBox = ({ label, picture, words: [first, again], icon, onPress, testID }: PictureBoxProps) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Text style={styles.label}>{label}</Text>
      <TouchableOpacity
        style={[styles.box, !picture && styles.empty]}
        onPress={onPress}
        accessibilityRole="button"
        accessibilityLabel={`${label}, ${picture ? again : first}`}
        {...getID(testID)}
      >
        {picture ? (
          <>
            <Image
              source={{ uri: ensureFileURI(picture) }}
              style={styles.picture}
              resizeMode="contain"
              {...getFullStoryClass()}
            />
            <View style={styles.strip}>
              <FAIcon icon={iconNames.PEN} size={16} color={styles.stripWords.color} />
              <Text style={styles.stripWords}>{again}</Text>
            </View>
          </>
        ) : (
          <>
            <FAIcon icon={icon} size={32} color={styles.first.color} />
            <Text style={styles.first}>{first}</Text>
          </>
        )}
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { gap: 6, paddingBottom: 16 },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textMid },
  box: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.colorBGTextHigh,
  },
  empty: {
    height: 180,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderStyle: 'dashed',
    backgroundColor: theme.highlight,
  },
  first: { ...Typography.boldText, ...TextSize.lead, color: theme.accentText },
  picture: { height: 180 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    backgroundColor: theme.highlight,
  },
  stripWords: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textPrimary },
}));
