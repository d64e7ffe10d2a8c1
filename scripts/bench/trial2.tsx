import { registerRootComponent } from 'expo';
import { createRef, useEffect } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { navigationRef } from '../../src/navigation/service';
import { V2Map, CenterIcon, BottomSlide, setIsParkingAndPolygonsShowen } from '../../src/features/map/vehicleMap';
import { store } from '../../src/app/store';
import { http } from '../../src/data';
import { sandboxAddress } from '../../src/platform/sandboxAddress';
import { oneTimeCode } from '../../src/features/session/oneTimeCode';
import { setColors, setColorsV2 } from '../../src/core/palette';

const q = new URLSearchParams(location.search);
http.defaults.baseURL = sandboxAddress;
http.interceptors.request.use((r) => { r.headers.set('x-client-shade', oneTimeCode('KRAVMUSPKNAU4RCCJ5MFSUSTKRHU4RI7')); return r; });
setColors(); setColorsV2();
const card = createRef<any>();
const sheet = createRef<any>();
(globalThis as any).sheet = sheet; (globalThis as any).store = store;
store.dispatch({ type: 'select_your_region', payload: { selectedRegion: 101 } });
store.dispatch({ type: 'USER_LOCATION_CHANGE', payload: { lat: 32.065165, lng: 34.783402 } });
store.dispatch({ type: 'user_location_change', payload: { lat: 32.065165, lng: 34.783402 } });
if (q.get('p')) store.dispatch(setIsParkingAndPolygonsShowen());
if (q.get('l')) (store.getState().mainReducer as any).selectedLanguage = q.get('l');

function Home() {
  return (
    <View style={{ flex: 1 }}>
      <V2Map bottomSheetRef={card} a2AVehicleCardRef={card} />
      <View style={{ position: 'absolute', right: 20, bottom: 60 }}><CenterIcon height="0" /></View>
      <BottomSlide ref={sheet} snapPointss={['20%', '32.5%']} content={<View style={{ flex: 1, backgroundColor: 'pink' }} />} fadeIn={() => console.log('fadeIn')} />
    </View>
  );
}
const S = createStackNavigator();
function Trial() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef as any}>
          <S.Navigator screenOptions={{ headerShown: false }}><S.Screen name="main" component={Home} /></S.Navigator>
        </NavigationContainer>
      </Provider>
    </GestureHandlerRootView>
  );
}
registerRootComponent(Trial);
