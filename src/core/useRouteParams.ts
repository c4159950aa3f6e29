import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** What the screen around the component was opened with, for components that stand on screens of many kinds. */
export const useRouteParams = <Params extends object>(): Partial<Params> =>
  useContext(NavigationRouteContext)?.params ?? {};
