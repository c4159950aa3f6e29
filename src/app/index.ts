import { registerRootComponent } from 'expo';
import { lazy } from 'react';
import { AppRegistry } from 'react-native';
import { HeadlessCheck } from './HeadlessCheck';

if (process.env.EXPO_PUBLIC_PRODUCTION !== 'true' && globalThis.location?.search.includes('gallery')) {
  registerRootComponent(lazy(async () => ({ default: (await import('./gallery/Gallery')).Gallery })));
} else {
  // A host app starts this app by this name.
  AppRegistry.registerComponent('storeline_c', () => HeadlessCheck);
  registerRootComponent(HeadlessCheck);
}
