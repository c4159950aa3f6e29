import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Returns a function that leaves the screen around the component. It gives false if there is no screen to go back to.
 */
export const useGoBack = () => {
  const screen = useContext(NavigationContext);
  return () => {
    if (!screen?.canGoBack()) return false;
    screen.goBack();
    return true;
  };
};
