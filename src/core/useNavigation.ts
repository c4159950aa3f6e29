import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { toNavigation } from './navigation';

/** The `Navigation` of the screen around the component. */
export const useNavigation = () => {
  const handle = useContext(NavigationContext);
  if (!handle) throw new Error('useNavigation needs a screen around it');
  return toNavigation(handle);
};
