import { type PressableProps, View } from 'react-native';

/** Put it inside a button. It takes the presses beside the button, because browsers ignore `hitSlop`. */
export const PressReach = ({ hitSlop }: { hitSlop: PressableProps['hitSlop'] }) => {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : (hitSlop ?? {});
  return <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />;
};
