import type {ReactNode} from 'react';
import {PixelRatio, StyleSheet, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ChoiceMark} from '#/components/cards/ChoiceMark';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {readableBlue} from '#/components/text/readableColor';
import {spacing} from '#/theme/theme';

type ChoiceCardProps = {
  isSelected: boolean;
  onPress: () => void;
  /** An extra button next to the content. */
  action?: ReactNode;
  /** An extra button below the content. */
  secondAction?: ReactNode;
  children: ReactNode;
};

/** A radio button in the form of a card. */
export function ChoiceCard({isSelected, onPress, action, secondAction, children}: ChoiceCardProps) {
  return (
    <ElevatedContainer customStyles={[styles.card, isSelected && styles.selected]}>
      <View style={styles.row}>
        <MultiplatformPressable
          accessibilityRole="radio"
          aria-checked={isSelected}
          onPress={onPress}
          style={styles.choice}
        >
          <ChoiceMark isChosen={isSelected} />
          <View style={styles.content}>{children}</View>
        </MultiplatformPressable>
        {action}
      </View>
      {secondAction}
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {padding: 0, borderWidth: 1.5, borderColor: 'transparent'},
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  selected: {borderColor: readableBlue},
  choice: {
    flexGrow: 1,
    flexBasis: 60 + 88 * PixelRatio.getFontScale(),
    maxWidth: '100%',
    minHeight: spacing.spacing8x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    padding: spacing.spacingOneAndHalfx,
  },
  content: {flex: 1},
});
