import { useWindowDimensions } from 'react-native';

const roomy = 700;

/** Whether a screen that shares its height with a keyboard has room for more than it needs. */
export const useIsRoomy = () => useWindowDimensions().height >= roomy;
