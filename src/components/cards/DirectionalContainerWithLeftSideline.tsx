import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {textStyles} from '#/components/text/textStyles';
import {fonts, spacing} from '#/theme/theme';
import {ElevatedContainer} from './ElevatedContainer';
import {DownArrow, RightListArrow} from './listArrows';
import {TavuDivider} from './TavuDivider';

type DirectionalContainerWithLeftSidelineProps = {
  /** An icon or illustration at the left edge of the card. */
  leftSidelineElement: ReactNode;
  topText?: string;
  middleText?: string;
  bottomText?: string;
  onPress?: () => void;
  /** A press on the card shows this content below the row, and the next press hides it. */
  expandedContent?: ReactNode;
};

/** A card that opens another screen or shows more content when it is pressed. */
export function DirectionalContainerWithLeftSideline({
  leftSidelineElement,
  topText,
  middleText,
  bottomText,
  onPress,
  expandedContent,
}: DirectionalContainerWithLeftSidelineProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const canExpand = Boolean(expandedContent);
  const press = () => {
    onPress?.();
    setIsExpanded(canExpand && !isExpanded);
  };
  return (
    <ElevatedContainer customStyles={styles.card}>
      <MultiplatformPressable
        aria-expanded={canExpand ? isExpanded : undefined}
        onPress={press}
        style={styles.row}
      >
        {leftSidelineElement}
        <View style={styles.texts}>
          {topText && <Text style={textStyles.caption}>{topText}</Text>}
          {middleText && <Text style={textStyles.bold}>{middleText}</Text>}
          {bottomText && <Text style={[textStyles.label, fonts.medium]}>{bottomText}</Text>}
        </View>
        {isExpanded ? <DownArrow /> : <RightListArrow />}
      </MultiplatformPressable>
      {isExpanded && (
        <View style={styles.content}>
          <TavuDivider />
          {expandedContent}
        </View>
      )}
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {padding: 0},
  row: {
    minHeight: spacing.spacing7x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
  },
  texts: {flex: 1, gap: spacing.spacingQuarterx},
  content: {
    gap: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.gutter,
    paddingBottom: spacing.gutter,
  },
});
