import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

const nothing = {};

/** What the screen around the component was opened with; outside any screen nothing. */
export const useRouteParams = <Params extends object>(): Partial<Params> =>
  useContext(NavigationRouteContext)?.params ?? nothing;
