import { registerRootComponent } from 'expo';
import { lazy } from 'react';
import { AppRegistry } from 'react-native';
import { HeadlessCheck } from './HeadlessCheck';

if (process.env.EXPO_PUBLIC_PRODUCTION !== 'true' && globalThis.location?.search.includes('gallery')) {
  registerRootComponent(lazy(async () => ({ default: (await import('./gallery/Gallery')).Gallery })));
} else {
  // A host app launches the screens under a name of its own.
  AppRegistry.registerComponent('storeline_c', () => HeadlessCheck);
  registerRootComponent(HeadlessCheck);
}
