import { registerRootComponent } from 'expo';

import { App } from './src/app/App';
import { startHttpLog } from './src/app/httpLog';
import './src/data/connectionWatcher';
import { startLogNetwork } from './src/data/interceptors';

startLogNetwork();
if (__DEV__) startHttpLog();
registerRootComponent(App);
