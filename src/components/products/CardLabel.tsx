import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {adaptTextStyle, textStyles} from '#/components/text/textStyles';
import {type CardItem, labelOf} from './cardItem';

type CardLabelProps = {card: CardItem; style?: StyleProp<TextStyle>};

/** The name of the product or category on a card, with the secondary text from the back end. */
export function CardLabel({card, style}: CardLabelProps) {
  const {secondaryText} = card;
  return (
    <Text numberOfLines={2} style={[textStyles.body, styles.label, style]}>
      {labelOf(card)}
      {secondaryText && (
        <>
          {' - '}
          <Text style={adaptTextStyle(secondaryText.styles)}>{secondaryText.text}</Text>
        </>
      )}
    </Text>
  );
}

const styles = StyleSheet.create({label: {minHeight: 20, lineHeight: 20}});
