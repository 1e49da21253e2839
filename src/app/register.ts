import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';

import { App } from './App';

LogBox.ignoreLogs([
  'SerializableStateInvariantMiddleware',
  'RTK-Query API at reducerPath',
  '`new NativeEventEmitter()`',
  'Require cycle:',
]);

AppRegistry.registerComponent('CVTApp', () => App);
// The native projects that Expo generates look up the component named "main".
registerRootComponent(App);
