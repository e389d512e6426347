import {StyleSheet, View} from 'react-native';
import {customColors} from '#/theme/theme';

export function TavuDivider() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  line: {height: 1, alignSelf: 'stretch', backgroundColor: customColors.tavuLightGray},
});
