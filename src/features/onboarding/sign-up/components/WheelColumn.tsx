import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Pressable, type ScrollView, StyleSheet, Text, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {AdjustableScrollView} from '#/platform/AdjustableScrollView';
import {fonts} from '#/theme/theme';

export const ROW_HEIGHT = 44;
/** How many rows are shown above and below the middle one. */
const ROWS_ABOVE = 2;
export const WHEEL_HEIGHT = ROW_HEIGHT * (2 * ROWS_ABOVE + 1);
/** How long a wheel must stand still before its middle row is selected. */
const SETTLING_MS = 120;

interface WheelColumnProps {
  /** The label of the wheel, such as "Mes". */
  label: string;
  texts: string[];
  index: number;
  onIndexChange: (index: number) => void;
}

/** A wheel of texts. The user selects the middle row by swiping, pressing or using the arrow keys. */
export function WheelColumn({label, texts, index, onIndexChange}: WheelColumnProps) {
  const wheel = useRef<ScrollView>(null);
  const [middleRow, setMiddleRow] = useState(index);
  const scrollToRow = (row: number, animated: boolean) =>
    wheel.current?.scrollTo({y: row * ROW_HEIGHT, animated});

  /** The row that this wheel has last reported as selected. The wheel may have turned further since. */
  const lastSelectedRow = useRef(index);
  const selectMiddleRow = useEffectEvent(() => {
    if (middleRow !== index) {
      lastSelectedRow.current = middleRow;
      onIndexChange(middleRow);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each passing row restarts the timer
  useEffect(() => {
    const timer = setTimeout(() => selectMiddleRow(), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [middleRow]);

  // Another wheel can change this selection: in a shorter month, the last days disappear.
  const followSelection = useEffectEvent((row: number) => {
    if (row !== lastSelectedRow.current) {
      lastSelectedRow.current = row;
      setMiddleRow(row);
      scrollToRow(row, false);
    }
  });
  useEffect(() => {
    followSelection(index);
  }, [index]);

  // Add empty rows at both ends instead of padding, because in a browser the wheel only stops at rows.
  const emptyRows = Array.from({length: ROWS_ABOVE}, (_, row) => row);
  return (
    <AdjustableScrollView
      decelerationRate="fast"
      index={index}
      label={label}
      nestedScrollEnabled
      onIndexChange={onIndexChange}
      // Scroll again when a row was added. On Android, the first `scrollTo` comes before that row has a
      // position.
      onContentSizeChange={() => scrollToRow(index, false)}
      onScroll={({nativeEvent}) =>
        setMiddleRow(Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT))
      }
      pagingEnabled
      ref={wheel}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      snapToInterval={ROW_HEIGHT}
      style={styles.column}
      texts={texts}
    >
      {emptyRows.map(row => (
        <View key={`above ${row}`} style={styles.row} />
      ))}
      {texts.map((text, row) => (
        <Pressable
          accessible={false}
          key={text}
          onPress={() => scrollToRow(row, true)}
          style={styles.row}
          tabIndex={-1}
        >
          <Text
            // Limit the text size, so that the name of a month fits into a third of a small screen.
            maxFontSizeMultiplier={1.1}
            numberOfLines={1}
            style={[styles.text, row === middleRow && styles.chosen]}
          >
            {text}
          </Text>
        </Pressable>
      ))}
      {emptyRows.map(row => (
        <View key={`below ${row}`} style={styles.row} />
      ))}
    </AdjustableScrollView>
  );
}

const styles = StyleSheet.create({
  column: {flex: 1, height: WHEEL_HEIGHT},
  row: {height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center'},
  text: textStyles.label,
  chosen: {...fonts.medium, color: readableBlue},
});
