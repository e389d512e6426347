import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider as StoreProvider} from 'react-redux';
import {findSettingsProblem} from '#/platform/settings';
import {SettingsProblem} from './SettingsProblem';
import {store} from './store';
import {TavuApp} from './TavuApp';

export function App() {
  const settingsProblem = findSettingsProblem();
  if (settingsProblem) {
    return <SettingsProblem message={settingsProblem} />;
  }
  return (
    <StoreProvider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <TavuApp />
      </SafeAreaProvider>
    </StoreProvider>
  );
}
