import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {colors, spacing} from '#/theme/theme';

type ContainerToggleProps = {
  title: string;
  isEnabled: boolean;
  onValueChange: () => void;
  disabled: boolean;
};

/** Something that is on or off. A press moves nothing: it stays as it is until `isEnabled` changes. */
export function ContainerToggle({title, isEnabled, onValueChange, disabled}: ContainerToggleProps) {
  return (
    <MultiplatformPressable
      accessibilityLabel={title}
      accessibilityRole="switch"
      aria-checked={isEnabled}
      disabled={disabled}
      onPress={onValueChange}
    >
      <ElevatedContainer customStyles={styles.row}>
        <Icon color={readableBlue} name="shield" size={24} />
        <Text style={styles.title}>{title}</Text>
        <View style={[styles.track, isEnabled && styles.trackOn]}>
          <View style={styles.thumb} />
        </View>
      </ElevatedContainer>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  title: {...textStyles.title, flex: 1, color: readableBlue},
  track: {width: 48, padding: 3, borderRadius: 14, backgroundColor: '#767577'},
  trackOn: {alignItems: 'flex-end', backgroundColor: readableBlue},
  thumb: {width: 22, height: 22, borderRadius: 11, backgroundColor: colors.surface},
});
