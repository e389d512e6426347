import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider as StoreProvider} from 'react-redux';
import {store} from './store';
import {TavuApp} from './TavuApp';

export function App() {
  return (
    <StoreProvider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <TavuApp />
      </SafeAreaProvider>
    </StoreProvider>
  );
}
