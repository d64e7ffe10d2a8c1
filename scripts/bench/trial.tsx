import { registerRootComponent } from 'expo';
import { View } from 'react-native';
import { MapView, Marker, Polygon } from '../../src/platform/map';

function Trial() {
  const q = new URLSearchParams(location.search);
  return (
    <View style={{ flex: 1 }}>
      <MapView
        initialRegion={{ latitude: 32.065165, longitude: 34.783402, latitudeDelta: Number(q.get('d') ?? 0.01335), longitudeDelta: 0.000009 }}
        language={q.get('l')}
        showsUserLocation
        onMapReady={() => console.log('ready')}
        onRegionChangeComplete={(r) => console.log(JSON.stringify(r))}
        onPress={(r) => console.log('press', JSON.stringify(r))}
      >
        <Marker coordinate={{ latitude: 32.066, longitude: 34.784 }} onPress={() => console.log('marker')} testID="m">
          <View style={{ width: 14, height: 14, borderRadius: 7, backgroundColor: 'red' }} />
        </Marker>
        <Polygon coordinates={[{ latitude: 32.066, longitude: 34.784 }, { latitude: 32.067, longitude: 34.784 }, { latitude: 32.067, longitude: 34.785 }]} strokeColor="#9100e9" strokeWidth={1.5} fillColor="#9100e933" onPress={() => console.log('polygon')} />
      </MapView>
    </View>
  );
}
registerRootComponent(Trial);
