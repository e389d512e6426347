import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {launchScreen} from '#/platform/launchScreen';
import {fonts, secondaryFont} from '#/theme/theme';

/** Shows developers why the app can't start. */
export function SettingsProblem({message}: {message: string}) {
  useEffect(() => {
    launchScreen.hide().catch(() => {});
  }, []);
  return (
    <View style={styles.page}>
      <Text style={styles.title}>Tavu can't start</Text>
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'center', padding: 24, gap: 12},
  title: {...secondaryFont.medium, fontSize: 20},
  message: {...fonts.regular, fontSize: 16, lineHeight: 24},
});
