import {StyleSheet, Text} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {textStyles} from '#/components/text/textStyles';
import {spellDigits} from '#/components/virtual-card/spellDigits';
import {useUncovered} from '#/components/virtual-card/useUncovered';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {CardPinContainer} from './CardPinContainer';

type HiddenPinProps = {
  /** Missing while nobody can tell which one it is. */
  pin?: string | null;
  isUncoveredAtFirst?: boolean;
};

const COVERED = '••••';

/** The PIN of the physical card. A press covers or uncovers it. */
export function HiddenPin({pin, isUncoveredAtFirst}: HiddenPinProps) {
  const {isUncovered, toggle} = useUncovered(isUncoveredAtFirst);
  const title = translate('use_everywhere_pin_number');
  if (!pin) {
    return (
      <CardPinContainer>
        <Text style={textStyles.value}>{COVERED}</Text>
      </CardPinContainer>
    );
  }
  return (
    <CardPinContainer>
      <MultiplatformPressable
        accessibilityLabel={isUncovered ? `${title}: ${spellDigits(pin)}` : title}
        onPress={() => toggle(pin)}
        style={styles.pin}
      >
        <Text style={textStyles.value}>{isUncovered ? pin : COVERED}</Text>
        <Icon color={customColors.tertiaryText} name={isUncovered ? 'eye-off' : 'eye'} size={20} />
      </MultiplatformPressable>
    </CardPinContainer>
  );
}

const styles = StyleSheet.create({
  pin: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
});
