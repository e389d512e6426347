import {StyleSheet, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {colors} from '#/theme/theme';

/** Only draws a switch. The parent handles presses. */
export const SwitchTrack = ({isOn}: {isOn: boolean}) => (
  <View style={[styles.track, isOn && styles.on]}>
    <View style={styles.thumb} />
  </View>
);

const styles = StyleSheet.create({
  track: {width: 48, padding: 3, borderRadius: 14, backgroundColor: '#767577'},
  on: {alignItems: 'flex-end', backgroundColor: readableBlue},
  thumb: {width: 22, height: 22, borderRadius: 11, backgroundColor: colors.surface},
});
