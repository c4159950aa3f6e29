import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Leaves the screen around the component; gives false when there is none to go back to. */
export const useGoBack = () => {
  const screen = useContext(NavigationContext);
  return () => {
    if (!screen?.canGoBack()) return false;
    screen.goBack();
    return true;
  };
};
