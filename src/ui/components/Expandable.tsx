import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface ExpandableProps {
  title: string;
  children: ReactNode;
  testID?: string;
}

/** A title that opens and closes the content below it, such as a question and its answer. */
export const Expandable = ({ title, children, testID }: ExpandableProps) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.section}>
      <TouchableOpacity
        style={styles.head}
        onPress={() => setOpen(!isOpen)}
        activeOpacity={0.8}
        accessibilityRole="button"
        aria-expanded={isOpen}
        {...getID(testID)}
      >
        <Text style={styles.title}>{title}</Text>
        <FAIcon icon={isOpen ? iconNames.CHEVRON_UP : iconNames.CHEVRON_DOWN} size={18} color={styles.arrow.color} />
      </TouchableOpacity>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { borderBottomWidth: 1, borderColor: theme.borderTertiary },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 8 },
  title: { ...Typography.titleText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  arrow: { color: theme.textMid },
  content: { gap: 8, paddingBottom: 12 },
}));
