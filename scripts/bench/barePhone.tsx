import { registerRootComponent } from 'expo';
import MapView from 'react-native-maps';

/** An app with only the toolkit and the phone's own map. */
registerRootComponent(() => <MapView style={{ flex: 1 }} />);
