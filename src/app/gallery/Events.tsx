import { Text } from 'react-native';
import { handedOver } from '@/platform/vendors/analyticsServices';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';

const asText = (value: unknown) => (value instanceof Error ? value.message : JSON.stringify(value));

/**
 * The data that the app has sent to outside services, the latest first. Press something on another page, then come
 * here.
 */
export const Events = () => {
  const { textMid } = useTheme();
  return [...handedOver()].reverse().map(({ operation, values }, index) => (
    <Text key={index} style={{ ...Typography.regularText, fontSize: 11, color: textMid }}>
      {operation} {values.map(asText).join(' ')}
    </Text>
  ));
};
