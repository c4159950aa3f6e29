import { useState } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface TextAccordionProps {
  data: readonly { title: string; description1?: string; description2?: string }[];
}

/** Questions that open their answers, each by itself. */
export const TextAccordion = ({ data }: TextAccordionProps) => {
  const styles = useStyles();
  const [open, setOpen] = useState<readonly number[]>([]);
  const toggle = (index: number) =>
    setOpen((before) => (before.includes(index) ? before.filter((one) => one !== index) : [...before, index]));
  return (
    <View style={styles.list}>
      {data.map(({ title, description1, description2 }, index) => {
        const isOpen = open.includes(index);
        return (
          <View key={title} style={styles.section}>
            <TouchableOpacity
              style={styles.header}
              onPress={() => toggle(index)}
              activeOpacity={1}
              accessibilityRole="button"
              aria-expanded={isOpen}
            >
              <Text style={styles.title}>{title}</Text>
              <FAIcon
                icon={isOpen ? iconNames.CHEVRON_UP : iconNames.DOWN_ARROW}
                size={18}
                color={styles.title.color}
              />
            </TouchableOpacity>
            {isOpen ? (
              <View style={styles.answer}>
                <Text style={styles.text}>{description1}</Text>
                <Text style={styles.small}>{description2}</Text>
              </View>
            ) : null}
          </View>
        );
      })}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  list: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  section: { borderBottomWidth: 1, borderColor: theme.borderTertiary },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  title: { ...Typography.titleText, flex: 1, lineHeight: 19, color: theme.textHigh },
  answer: { gap: 4, paddingBottom: 12 },
  text: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.textHigh },
  small: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.textMid },
}));
