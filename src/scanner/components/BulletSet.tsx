import { Text, View } from 'react-native';
import { ZTImage } from '@/ui/components/ZTImage';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface BulletSetProps {
  icon?: string;
  iconSize: number;
  title?: string;
  /** The title gets a new line before this word. */
  delimiter: string;
  /** A text with one detail on each line. */
  details?: string;
}

/** A title with an icon, and a list of details below it. */
export const BulletSet = ({ icon, iconSize, title = '', delimiter, details = '' }: BulletSetProps) => {
  const styles = useStyles();
  return (
    <View style={styles.set}>
      <View style={styles.head}>
        {icon ? <ZTImage source={{ uri: icon }} customStyles={{ width: iconSize, height: iconSize }} /> : null}
        <Text style={styles.title}>{title.replace(delimiter, `\n${delimiter}`)}</Text>
      </View>
      {details
        .split('\n')
        .filter(Boolean)
        .map((line) => (
          <Text key={line} style={styles.line}>{`• ${line}`}</Text>
        ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  set: { ...cardEdge(theme), gap: 4, padding: 12 },
  head: { ...Containers.rowStartCenter, gap: 8 },
  title: { ...Typography.boldText, ...TextSize.lead, flex: 1, color: theme.textHigh },
  line: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
}));
