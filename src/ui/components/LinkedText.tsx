import { Text, type TextProps } from 'react-native';
import { TextLink } from '@/ui/buttons/pressables';
import { createStyles } from '@/ui/theme/createStyles';

interface LinkedTextProps extends TextProps {
  children: string;
  onPressLink: (address: string) => void;
}

/** Finds the URLs in a text. A full stop or comma at the end of a URL belongs to the sentence. */
const addresses = /(https?:\/\/\S*[^\s.,;:!?)])/;

/** A text whose URLs can be pressed. */
export const LinkedText = ({ children, onPressLink, ...text }: LinkedTextProps) => {
  const styles = useStyles();
  return (
    <Text {...text}>
      {children.split(addresses).map((part, place) =>
        place % 2 ? (
          <TextLink key={place} style={styles.link} accessibilityRole="link" onPress={() => onPressLink(part)}>
            {part}
          </TextLink>
        ) : (
          part
        ),
      )}
    </Text>
  );
};

const useStyles = createStyles((theme) => ({
  link: { textDecorationLine: 'underline', color: theme.textPrimary },
}));
