import { Text, type TextProps } from 'react-native';

/** A text that keeps its size whatever text size the phone is set to. */
export const ZTText = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
