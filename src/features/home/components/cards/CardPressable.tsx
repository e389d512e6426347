import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {type CardItem, getIsPlaceholder, labelOf} from './cardItem';

type CardPressableProps<Item extends CardItem> = {
  card: Item;
  onPress: (card: Item) => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The part of a card that opens it. There is nothing to open behind a placeholder. */
export function CardPressable<Item extends CardItem>({
  card,
  onPress,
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
      accessibilityLabel={labelOf(card)}
      hideRippleOverflow
      onPress={() => onPress(card)}
      style={style}
    >
      {children}
    </MultiplatformPressable>
  );
}
