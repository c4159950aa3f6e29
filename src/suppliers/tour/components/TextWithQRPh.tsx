import { Text } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

/** Words around the name of the codes, as their signs have it. It stands inside another text. */
export const TextWithQRPh = ({ before, after }: { before: string; after: string }) => (
  <Text>
    {`${before} `}
    <Text style={useStyles().name}>{'QR\u00a0Ph'}</Text>
    {` ${after}`}
  </Text>
);

const useStyles = createStyles((theme) => ({ name: { color: theme.textPrimary } }));
