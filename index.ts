import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from './src/app/App';
import { startHttpLog } from './src/app/httpLog';
import './src/app/openRoute';
import { NetworkManager, startLogNetwork } from './src/data';

NetworkManager.init();
if (__DEV__) startHttpLog();
startLogNetwork();
// Phones start it by its name, browsers at once.
AppRegistry.registerComponent('TavroPoc', () => App);
registerRootComponent(App);
