import { useWindowDimensions } from 'react-native';

const roomy = 700;

/** True if the window has room for extra things, such as a logo, above an open keyboard. */
export const useHasSpareHeight = () => useWindowDimensions().height >= roomy;
