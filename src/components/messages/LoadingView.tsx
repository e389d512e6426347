import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {colors} from '#/theme/theme';

export function LoadingView() {
  return (
    <View style={styles.view}>
      <ActivityIndicator color={colors.primary} size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  view: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
