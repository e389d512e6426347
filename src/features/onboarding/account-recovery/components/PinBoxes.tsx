import {useRef} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {FieldError} from '#/components/fields/FieldError';
import {Input} from '#/components/fields/Input';
import {readableBlue} from '#/components/text/readableColor';
import {readDigits} from '#/localisation/typedText';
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

  const write = (index: number, text: string) =>
    onChange(
      digits.map((digit, place) =>
        place === index ? text.charAt(0) : text[place - index] || digit,
      ),
    );

  /** If the user pastes a PIN, its digits also fill the following boxes. */
  const handleInputChange = (index: number, text: string) => {
    const typed = readDigits(text);
    if (typed || !text) {
      write(index, typed);
      boxes.current[Math.min(index + typed.length, digits.length - 1)]?.focus();
    }
  };

  /** In an empty box, Backspace deletes the previous digit. */
  const handleKey = (index: number, key: string) => {
    if (key === 'Backspace' && digits[index] === '' && index > 0) {
      write(index - 1, '');
      boxes.current[index - 1]?.focus();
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
            onChangeText={text => handleInputChange(index, text)}
            onKeyPress={({nativeEvent}) => handleKey(index, nativeEvent.key)}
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
