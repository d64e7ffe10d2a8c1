import { registerRootComponent } from 'expo';
import MapView from 'react-native-maps';

/** Nothing but the toolkit and the phone's own map. */
registerRootComponent(() => <MapView style={{ flex: 1 }} />);
