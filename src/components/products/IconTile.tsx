import type {ComponentProps} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {getDisplayBadge} from '#/components/badges/badges';
import {CornerBadge} from '#/components/badges/CornerBadge';
import {CardIcon} from '#/components/cards/CardIcon';
import {shadows, spacing} from '#/theme/theme';
import {type CardItem, getIsPlaceholder, tileColorOf} from './cardItem';

type IconTileProps = {
  card: CardItem;
  /** Must set the width of the tile. */
  style?: StyleProp<ViewStyle>;
  /** Adds a shadow below the tile. */
  isRaised?: boolean;
  /** The space between the edge of the tile and the icon. */
  iconPadding?: number;
  priority?: ComponentProps<typeof CardIcon>['priority'];
};

/** A square with the icon and the badge of a product or category. */
export function IconTile({card, style, isRaised, iconPadding = 0, priority}: IconTileProps) {
  const {badge, icon} = card;
  const isPlaceholder = getIsPlaceholder(card);
  const displayBadge = getDisplayBadge(badge);
  return (
    <View style={style}>
      <CardIcon
        containerStyle={[
          styles.tile,
          isRaised && !isPlaceholder && styles.raised,
          {padding: isPlaceholder ? 0 : iconPadding, backgroundColor: tileColorOf(card)},
        ]}
        icon={icon?.imageUrl}
        imageStyle={styles.icon}
        priority={priority}
        showLoadingIndicator={isPlaceholder}
      />
      {displayBadge && <CornerBadge>{displayBadge}</CornerBadge>}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {width: '100%', aspectRatio: 1, borderRadius: spacing.spacing1x},
  raised: {boxShadow: shadows.small},
  icon: {width: '100%', height: '100%', borderRadius: spacing.spacing1x},
});
