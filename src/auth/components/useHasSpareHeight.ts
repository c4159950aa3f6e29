import { useWindowDimensions } from 'react-native';

const roomy = 700;

/** True if the window is high enough for extra things, such as a logo, beside a keyboard. */
export const useHasSpareHeight = () => useWindowDimensions().height >= roomy;
