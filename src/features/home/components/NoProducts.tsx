import {StyleSheet, View} from 'react-native';
import {EmptyIllustration} from '#/svg/illustrations/EmptyIllustration';

/** Fills a screen that a link has opened without anything to show. */
export function NoProducts() {
  return (
    <View style={styles.view}>
      <EmptyIllustration />
    </View>
  );
}

const styles = StyleSheet.create({
  view: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
