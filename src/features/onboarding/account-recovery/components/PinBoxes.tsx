import {useRef} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {FieldError} from '#/components/fields/FieldError';
import {Input} from '#/components/fields/Input';
import {readableBlue} from '#/components/text/readableColor';
import {customColors, spacing} from '#/theme/theme';

interface PinBoxesProps {
  label: string;
  /** The typed digits, one string per box. The string of an empty box is empty. */
  digits: string[];
  onChange: (digits: string[]) => void;
  error?: string | null;
}

export function PinBoxes({label, digits, onChange, error}: PinBoxesProps) {
  const boxes = useRef<(TextInput | null)[]>([]);

  /** Moves to the next box after a digit was typed, and to the previous one after it was deleted. */
  const handleInputChange = (index: number, text: string) => {
    if (/^\d?$/.test(text)) {
      onChange(digits.map((digit, place) => (place === index ? text : digit)));
      boxes.current[text ? index + 1 : index - 1]?.focus();
    }
  };

  return (
    <View accessibilityLabel={label} role="group">
      <View style={styles.row}>
        {digits.map((digit, index) => (
          <Input
            accessibilityLabel={`${label}: ${index + 1} / ${digits.length}`}
            aria-invalid={Boolean(error)}
            autoComplete="off"
            keyboardType="number-pad"
            // biome-ignore lint/suspicious/noArrayIndexKey: the boxes never change their order
            key={index}
            maxLength={1}
            onChangeText={text => handleInputChange(index, text)}
            ref={box => {
              boxes.current[index] = box;
            }}
            selectTextOnFocus
            style={[styles.box, digit !== '' && styles.filled]}
            v2
            value={digit}
          />
        ))}
      </View>
      <FieldError text={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing1x},
  box: {width: spacing.spacing7x, textAlign: 'center'},
  filled: {borderColor: readableBlue, backgroundColor: customColors.tavuLightBlue},
});
