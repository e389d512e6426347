import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {useHasDestination} from './CardDestinations';
import {type CardItem, getIsPlaceholder, labelOf} from './cardItem';

type CardPressableProps<Item extends CardItem> = {
  card: Item;
  onPress: (card: Item) => void;
  /** What the card says beside its name. */
  details?: (string | false | null | undefined)[];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Makes a whole card one button, labelled with all it shows, unless it leads nowhere. */
export function CardPressable<Item extends CardItem>({
  card,
  onPress,
  details = [],
  style,
  children,
}: CardPressableProps<Item>) {
  const leadsSomewhere = useHasDestination(card);
  const isPlaceholder = getIsPlaceholder(card);
  // Disabled cards can be pressed: that explains why they are disabled.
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
