import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {useLeadsSomewhere} from './CardDestinations';
import {type CardItem, getIsPlaceholder, labelOf} from './cardItem';

type CardPressableProps<Item extends CardItem> = {
  card: Item;
  onPress: (card: Item) => void;
  /** What the card says beside its name. */
  details?: (string | false | null | undefined)[];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A whole card as one button, named by all that it shows. What leads nowhere is only looked at. */
export function CardPressable<Item extends CardItem>({
  card,
  onPress,
  details = [],
  style,
  children,
}: CardPressableProps<Item>) {
  const leadsSomewhere = useLeadsSomewhere(card);
  const isPlaceholder = getIsPlaceholder(card);
  // A press on a disabled card tells why it is closed.
  if (isPlaceholder || !(leadsSomewhere || card.disabled)) {
    return (
      <View aria-hidden={isPlaceholder} style={style}>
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
