import {Provider as PaperProvider} from 'react-native-paper';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider as StoreProvider} from 'react-redux';
import {findSettingsProblem} from '#/platform/settings';
import {theme} from '#/theme/theme';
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
      <PaperProvider theme={theme}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <TavuApp />
        </SafeAreaProvider>
      </PaperProvider>
    </StoreProvider>
  );
}
