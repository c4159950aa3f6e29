import { registerRootComponent } from 'expo';
import { App } from './App';

if (__DEV__ && globalThis.location?.search.includes('gallery')) {
  import('./gallery/Gallery').then(({ Gallery }) => registerRootComponent(Gallery));
} else {
  registerRootComponent(App);
}
