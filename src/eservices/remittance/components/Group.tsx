import { Text, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { EServicesIcons } from '@/ui/icons/EServicesIcons';
import { FAIcon } from '@/ui/icons/FAIcon';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface GroupProps {
  title: string;
  description?: string;
  /** The URL of a logo. */
  icon?: string;
  /** The name of a service icon. */
  localIcon?: string;
  isFilled?: boolean;
  /** Hides the description from screen recordings, because it is about a customer. */
  isMasked?: boolean;
  onPress: () => void;
  testID?: string;
}

/** One row in the lists of a remittance. */
export const Group = ({
  title,
  description,
  icon,
  localIcon,
  isFilled = false,
  isMasked = false,
  onPress,
  testID = '',
}: GroupProps) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={[styles.row, !description && styles.alone]}
      onPress={onPress}
      accessibilityRole="button"
      {...getID(testID)}
    >
      {icon ? <ZTImage source={{ uri: icon }} customStyles={styles.logo} resizeMode="contain" /> : null}
      {localIcon ? (
        <View style={styles.disc}>
          <EServicesIcons iconName={localIcon} width={26} height={26} fill={styles.icon.color} iconStyles={{}} />
        </View>
      ) : null}
      <View style={styles.words}>
        <View style={styles.line}>
          <Text style={styles.title} numberOfLines={lineLimit(2)}>
            {title}
          </Text>
          {isFilled && <FAIcon icon={iconNames.CHECK} size={18} color={styles.check.color} />}
        </View>
        {description ? (
          <Text style={styles.description} {...getFullStoryClass(isMasked)}>
            {description}
          </Text>
        ) : null}
      </View>
      <FAIcon icon={iconNames.RIGHT_ARROW} size={16} color={styles.description.color} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
  },
  alone: { paddingVertical: 16 },
  logo: { width: 48, height: 48, borderRadius: 8, backgroundColor: theme.colorBGTextHigh },
  disc: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: theme.iconLightBG,
  },
  icon: { color: theme.lightBGHighlight },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Typography.titleText, flexShrink: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  check: { color: theme.accentText },
  description: { ...Typography.regularText, ...TextSize.row, marginTop: 2, color: theme.textMid },
}));
