import { Text, View } from 'react-native';
import { Expandable } from '@/ui/components/Expandable';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface TextAccordionProps {
  data: readonly { title: string; descriptions: readonly { text: string; icon?: string }[] }[];
  testID?: string;
}

/** Questions whose answers open after a press. */
export const TextAccordion = ({ data, testID = '' }: TextAccordionProps) => {
  const styles = useStyles();
  return (
    <View style={styles.list} {...getID(testID)}>
      {data.map(({ title, descriptions }, index) => (
        <Expandable key={title} title={title} testID={`${testID}-${index + 1}`}>
          <View style={styles.panel}>
            {descriptions.map(({ text, icon }) => (
              <View key={text} style={styles.row}>
                {icon ? <FAIcon icon={icon} size={16} color={styles.icon.color} /> : null}
                <Text style={styles.text}>{text}</Text>
              </View>
            ))}
          </View>
        </Expandable>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  list: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  panel: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  row: { flexDirection: 'row', gap: 12 },
  icon: { color: theme.primaryBase },
  text: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 20, color: theme.textHigh },
}));
