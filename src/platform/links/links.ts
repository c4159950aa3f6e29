import { Linking } from 'react-native';

let isAsked = false;

/** Gives the link that started the app, but only once. After a change of the font size, the screens start again. */
export const getLaunchLink = async () => {
  if (isAsked) return null;
  isAsked = true;
  return Linking.getInitialURL();
};

/** Calls `listener` with each link that the owner opens while the app runs. */
export const onLink = (listener: (link: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url ?? ''));
  return () => subscription.remove();
};
