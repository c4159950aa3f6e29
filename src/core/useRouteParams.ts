import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

const nothing = {};

/** The parameters that the screen around the component was opened with. Outside any screen, there are none. */
export const useRouteParams = <Params extends object>(): Partial<Params> =>
  useContext(NavigationRouteContext)?.params ?? nothing;
