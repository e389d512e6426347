import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {SwitchTrack} from '#/components/fields/SwitchTrack';
import {Spinner} from '#/components/messages/Spinner';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';

type ContainerToggleProps = {
  title: string;
  isEnabled: boolean;
  onValueChange: () => void;
  isLoading: boolean;
};

/** A switch with a title. It doesn't move when it is pressed, but when `isEnabled` changes. */
export function ContainerToggle({
  title,
  isEnabled,
  onValueChange,
  isLoading,
}: ContainerToggleProps) {
  return (
    <MultiplatformPressable
      accessibilityLabel={title}
      accessibilityRole="switch"
      aria-checked={isEnabled}
      disabled={isLoading}
      onPress={onValueChange}
    >
      <ElevatedContainer>
        <WrappingRow
          end={isLoading ? <Spinner style={styles.spinner} /> : <SwitchTrack isOn={isEnabled} />}
        >
          <View style={styles.name}>
            <Icon color={readableBlue} name="shield" size={24} />
            <Text style={styles.title}>{title}</Text>
          </View>
        </WrappingRow>
      </ElevatedContainer>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  name: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  title: {...textStyles.title, flex: 1, color: readableBlue},
  // As large as the switch that the spinner replaces, so that the layout doesn't shift.
  spinner: {width: 48, height: 28},
});
