import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { HeadlessCheck } from './HeadlessCheck';

if (__DEV__ && globalThis.location?.search.includes('gallery')) {
  import('./gallery/Gallery').then(({ Gallery }) => registerRootComponent(Gallery));
} else {
  // A host app launches the screens under a name of its own.
  AppRegistry.registerComponent('storeline_c', () => HeadlessCheck);
  registerRootComponent(HeadlessCheck);
}
