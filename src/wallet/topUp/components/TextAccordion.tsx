import { Text, View } from 'react-native';
import { Expandable } from '@/ui/components/Expandable';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface TextAccordionProps {
  data: readonly { title: string; description1?: string; description2?: string }[];
}

/** Questions whose answers open after a press. */
export const TextAccordion = ({ data }: TextAccordionProps) => {
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {data.map(({ title, description1, description2 }) => (
        <Expandable key={title} title={title}>
          <Text style={styles.text}>{description1}</Text>
          <Text style={styles.small}>{description2}</Text>
        </Expandable>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  list: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textHigh },
  small: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
}));
