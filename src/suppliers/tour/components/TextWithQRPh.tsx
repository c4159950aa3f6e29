import { Text } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

/** A text that contains the name "QR Ph", written as on the signs in stores. Use it inside another text. */
export const TextWithQRPh = ({ before, after }: { before: string; after: string }) => (
  <Text>
    {`${before} `}
    <Text style={useStyles().name}>{'QR\u00a0Ph'}</Text>
    {` ${after}`}
  </Text>
);

const useStyles = createStyles((theme) => ({ name: { color: theme.textPrimary } }));
