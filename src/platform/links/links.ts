import { Linking } from 'react-native';

export const getLaunchLink = () => Linking.getInitialURL();

/** Calls `listener` with each link that the owner opens while the app runs. */
export const onLink = (listener: (link: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url ?? ''));
  return () => subscription.remove();
};
