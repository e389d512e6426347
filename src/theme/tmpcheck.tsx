import {NavigationContainer} from '@react-navigation/native';
import {PaperProvider, useTheme} from 'react-native-paper';
import type {MD2Theme} from 'react-native-paper';
import {theme} from './theme';
export const a: ReactNavigation.Theme = theme;
export const m: MD2Theme = theme;
export const b = (
  <PaperProvider theme={theme}>
    <NavigationContainer theme={theme}>{null}</NavigationContainer>
  </PaperProvider>
);
export const c = () => useTheme<typeof theme>().spacing.gutter;
