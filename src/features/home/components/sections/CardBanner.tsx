import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {CardPressable} from '#/components/products/CardPressable';
import type {CardItem} from '#/components/products/cardItem';
import {WebPage} from '#/platform/WebPage';
import {spacing} from '#/theme/theme';

type CardBannerProps<Item extends CardItem> = {
  bannerUrl: string;
  item: Item;
  onCardClick: (item: Item) => void;
};

/**
 * A card that shows a web page as its picture. The page isn't interactive: a press on it opens the card's
 * item.
 */
export function CardBanner<Item extends CardItem>({
  bannerUrl,
  item,
  onCardClick,
}: CardBannerProps<Item>) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.box}>
      <View aria-hidden style={styles.page}>
        <WebPage
          address={bannerUrl}
          isDisplayOnly
          mayOpen={() => true}
          onLoadEnd={() => setIsLoading(false)}
          onLoadStart={() => setIsLoading(true)}
        />
      </View>
      {isLoading ? (
        <FadingPlaceholder style={StyleSheet.absoluteFill} />
      ) : (
        <CardPressable card={item} onPress={onCardClick} style={StyleSheet.absoluteFill}>
          {null}
        </CardPressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    // As tall as a wide card, including the name below it.
    aspectRatio: 16 / 9,
    overflow: 'hidden',
    borderRadius: spacing.spacing1x,
    backgroundColor: '#EEEEEE',
  },
  page: {flex: 1, pointerEvents: 'none'},
});
