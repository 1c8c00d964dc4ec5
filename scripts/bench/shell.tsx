// The libraries that the app is made of, and one empty screen.
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore } from 'redux';
import { persistReducer, persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import createSagaMiddleware from 'redux-saga';
import { createSelector } from 'reselect';
import { take } from 'typed-redux-saga';

const Stack = createStackNavigator();

/**
 * Reads give null and writes vanish: redux-persist starts from no stored state, yet goes through
 * its whole start.
 */
const nowhere = { getItem: async () => null, setItem: async () => {}, removeItem: async () => {} };
const sagas = createSagaMiddleware();
/**
 * The inner reducer hands back what it gets, so the only key in the state is the one redux-persist
 * adds for itself. With a timeout of 0 it sets no timer for giving up on the storage.
 */
const reducer = persistReducer({ key: 'shell', storage: nowhere, timeout: 0 }, (state: object = {}) => state);
/**
 * The saga middleware has to be part of a store before `sagas.run` below, which throws otherwise.
 */
const store = legacy_createStore(reducer, applyMiddleware(sagas));
const persistor = persistStore(store);
/**
 * The state has no `name`, so the screen reads "Nobody".
 */
const selectName = createSelector([(state: object) => state], state =>
  'name' in state ? 'Somebody' : 'Nobody',
);
// Nothing here dispatches this action: the saga starts, then waits for good.
sagas.run(function* () {
  yield* take('NEVER');
});

function Empty() {
  const style = useAnimatedStyle(() => ({ opacity: 1 }), []);
  return (
    <Animated.View style={style}>
      <Text>{selectName(store.getState())}</Text>
    </Animated.View>
  );
}

// PersistGate holds the navigator back until the state is restored, which the null from `nowhere`
// allows.
registerRootComponent(() => (
  <SafeAreaProvider>
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <GestureHandlerRootView style={{ flex: 1 }}>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Empty" component={Empty} />
            </Stack.Navigator>
          </NavigationContainer>
        </GestureHandlerRootView>
      </PersistGate>
    </Provider>
  </SafeAreaProvider>
));
