import { Text, type TextProps } from 'react-native';

/** A text that ignores the text size of the phone. */
export const ZTText = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
