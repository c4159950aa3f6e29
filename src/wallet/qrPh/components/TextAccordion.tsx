import { useState } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface TextAccordionProps {
  data: readonly { title: string; descriptions: readonly { text: string; icon?: string }[] }[];
  testID?: string;
}

/** Questions that open at a press. */
export const TextAccordion = ({ data, testID = '' }: TextAccordionProps) => {
  const styles = useStyles();
  const [open, setOpen] = useState<readonly string[]>([]);
  const toggle = (title: string) =>
    setOpen(open.includes(title) ? open.filter((one) => one !== title) : [...open, title]);
  return (
    <View style={styles.list} {...getID(testID)}>
      {data.map(({ title, descriptions }, index) => {
        const isOpen = open.includes(title);
        return (
          <View key={title} style={styles.section}>
            <TouchableOpacity
              style={styles.header}
              onPress={() => toggle(title)}
              activeOpacity={1}
              accessibilityRole="button"
              aria-expanded={isOpen}
              {...getID(`${testID}-${index + 1}`)}
            >
              <Text style={styles.title}>{title}</Text>
              <FAIcon
                icon={isOpen ? iconNames.CHEVRON_UP : iconNames.DOWN_ARROW}
                size={16}
                color={styles.arrow.color}
              />
            </TouchableOpacity>
            {isOpen && (
              <View style={styles.panel}>
                {descriptions.map(({ text, icon }) => (
                  <View key={text} style={styles.row}>
                    {icon ? <FAIcon icon={icon} size={16} color={styles.arrow.color} /> : null}
                    <Text style={styles.text}>{text}</Text>
                  </View>
                ))}
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  list: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  section: { borderBottomWidth: 1, borderColor: theme.borderTertiary },
  header: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 48 },
  title: { ...Typography.semiBoldText, flex: 1, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  arrow: { color: theme.primaryBase },
  panel: { gap: 8, marginBottom: 12, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  row: { flexDirection: 'row', gap: 12 },
  text: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 20, color: theme.textHigh },
}));
