import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configure, render } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { attachStore, DbActionTypes, GeneralActionTypes, rootReducer, type AppStore } from '../store';

// A busy machine needs more than the second that the library waits by itself.
configure({ asyncUtilTimeout: 10_000 });

interface Scene {
  language?: string;
  translations?: Record<string, string>;
}

function configuredStore({ language = 'en', translations = {} }: Scene) {
  const store = createStore(rootReducer, applyMiddleware(thunk)) as unknown as AppStore;
  attachStore(store);
  store.dispatch({ type: GeneralActionTypes.SET_SELECTED_LANGUAGE, selectedLanguage: language });
  store.dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: { translations } });
  return store;
}

/** Draws for a test: with the store of a scripted app, or with one in which just a configuration has been applied. */
export function draw(element: ReactElement, scene: Scene | { store: AppStore } = {}) {
  const store = 'store' in scene ? scene.store : configuredStore(scene);
  const wrapper = ({ children }: { children: ReactElement }) => <Provider store={store}>{children}</Provider>;
  return { store, ...render(element, { wrapper }) };
}

const { Navigator, Screen } = createStackNavigator();

/** Draws a component as a screen, for components that ask about their route. */
export const onRoute = (name: string, component: ComponentType<object>) => (
  <NavigationContainer>
    <Navigator>
      <Screen name={name} component={component} />
    </Navigator>
  </NavigationContainer>
);
