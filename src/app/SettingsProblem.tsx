import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {launchScreen} from '#/platform/launchScreen';

/** For whoever set the app up: it can't start, and this is why. */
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
  title: {fontSize: 22, fontWeight: 'bold'},
  message: {fontSize: 16, lineHeight: 24},
});
