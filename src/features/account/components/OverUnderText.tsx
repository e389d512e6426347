import {Text} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors, secondaryFont} from '#/theme/theme';

type OverUnderTextProps = {
  over: number | string;
  under: number | string;
  highlightOver?: boolean;
  /** The colour of both numbers, such as the 3 and the 6 in "3/6". */
  textColor?: string;
};

/** Shows progress as two numbers, such as "3/6". */
export function OverUnderText({over, under, highlightOver = false, textColor}: OverUnderTextProps) {
  const underColor = textColor ?? customColors.secondaryText;
  const overColor = textColor ?? (highlightOver ? readableBlue : underColor);
  return (
    <Text style={[textStyles.heading, {flexShrink: 1, color: overColor}]}>
      {over}
      <Text style={{...secondaryFont.regular, fontSize: 14, color: underColor}}>/{under}</Text>
    </Text>
  );
}
