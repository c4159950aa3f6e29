import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { HeadlessCheck } from './HeadlessCheck';

// A host app launches the screens under a name of its own.
AppRegistry.registerComponent('storeline_c', () => HeadlessCheck);
registerRootComponent(HeadlessCheck);
