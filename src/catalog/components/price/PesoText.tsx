import { type StyleProp, Text, type TextStyle } from 'react-native';

interface PesoTextProps {
  /** A formatted amount, such as "₱1,234.50". */
  amount: string;
  style?: StyleProp<TextStyle>;
  centavosStyle?: StyleProp<TextStyle>;
}

/** An amount on one line. Its centavos can have their own style. */
export const PesoText = ({ amount, style, centavosStyle }: PesoTextProps) => {
  const [whole, centavos = ''] = amount.split('.');
  return (
    // An amount must never be cut off, because the rest would look like another amount.
    <Text style={[unshrunk, style]} numberOfLines={1}>
      {centavosStyle ? (
        <>
          {whole}
          <Text style={centavosStyle}>.{centavos}</Text>
        </>
      ) : (
        amount
      )}
    </Text>
  );
};

const unshrunk = { flexShrink: 0 } as const;
