import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {type CardItem, getIsPlaceholder, labelOf} from './cardItem';

type CardPressableProps<Item extends CardItem> = {
  card: Item;
  onPress: (card: Item) => void;
  /** The texts on the card, except its name. They become part of the accessible name. */
  details?: (string | false | null | undefined)[];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Makes a whole card one button, with all its texts as the accessible name. */
export function CardPressable<Item extends CardItem>({
  card,
  onPress,
  details = [],
  style,
  children,
}: CardPressableProps<Item>) {
  if (getIsPlaceholder(card)) {
    return (
      <View aria-hidden style={style}>
        {children}
      </View>
    );
  }
  return (
    <MultiplatformPressable
      accessibilityLabel={[labelOf(card), ...details].filter(Boolean).join(', ')}
      hideRippleOverflow
      onPress={() => onPress(card)}
      style={style}
    >
      {children}
    </MultiplatformPressable>
  );
}
