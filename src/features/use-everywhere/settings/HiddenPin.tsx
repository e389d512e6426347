import {StyleSheet, Text, View} from 'react-native';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {GrayBackgroundContainerWithTitle} from '#/components/cards/GrayBackgroundContainerWithTitle';
import {textStyles} from '#/components/text/textStyles';
import {spellDigits} from '#/components/virtual-card/spellDigits';
import {useRevealed} from '#/components/virtual-card/useRevealed';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

type HiddenPinProps = {
  pin?: string | null;
  isInitiallyRevealed?: boolean;
};

const MASKED_PIN = '••••';

/** The masked PIN of the physical card, and a button to change it. A press on the PIN reveals it. */
export function HiddenPin({pin, isInitiallyRevealed}: HiddenPinProps) {
  const {isRevealed, toggle} = useRevealed(isInitiallyRevealed);
  const title = translate('use_everywhere_pin_number');
  return (
    <GrayBackgroundContainerWithTitle title={title}>
      <View style={styles.row}>
        {pin ? (
          <MultiplatformPressable
            accessibilityLabel={isRevealed ? `${title}: ${spellDigits(pin)}` : title}
            onPress={() => toggle(pin)}
            style={styles.pin}
          >
            <Text style={textStyles.value}>{isRevealed ? pin : MASKED_PIN}</Text>
            <Icon
              color={customColors.tertiaryText}
              name={isRevealed ? 'eye-off' : 'eye'}
              size={20}
            />
          </MultiplatformPressable>
        ) : (
          <Text style={textStyles.value}>{MASKED_PIN}</Text>
        )}
        <FlatButtonSmall
          contentStyle={styles.link}
          mode="text"
          onPress={() => navigate({routeName: 'UseEverywherePinUpdate'})}
          text={translate('use_everywhere_update_pin_cta')}
        />
      </View>
    </GrayBackgroundContainerWithTitle>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  pin: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  link: {paddingHorizontal: 0},
});
