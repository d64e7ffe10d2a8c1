import { registerRootComponent } from 'expo';

import { App } from './src/app/App';
import { startHttpLog } from './src/app/httpLog';
import './src/app/openRoute';
import { NetworkManager, startLogNetwork } from './src/data';

NetworkManager.init();
if (__DEV__) startHttpLog();
startLogNetwork();
registerRootComponent(App);
