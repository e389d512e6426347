import {StyleSheet, Text, View} from 'react-native';
import {RemoteImage} from '#/components/cards/RemoteImage';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {textStyles} from '#/components/text/textStyles';
import type {MarketplaceLoanDetails} from '#/credit/actions';
import {dateFormatter} from '#/localisation/dateFormatter';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

/** Shows the product, the date and the shop of an order, or a placeholder while the order is loading. */
export function MarketplaceProductHeader({order}: {order: MarketplaceLoanDetails | null}) {
  if (!order) {
    return (
      <View style={styles.row}>
        <FadingPlaceholder style={styles.picture} />
        <View style={styles.texts}>
          <FadingPlaceholder style={styles.line} />
          <FadingPlaceholder style={[styles.line, styles.shortLine]} />
          <FadingPlaceholder style={[styles.line, styles.shortLine]} />
        </View>
      </View>
    );
  }
  const purchasedAt = dateFormatter(order.purchasedAt);
  return (
    <View style={styles.row}>
      <RemoteImage style={styles.picture} uri={order.productImageUrl} />
      <View style={styles.texts}>
        <Text style={textStyles.bold}>{order.productName}</Text>
        <Text style={textStyles.caption}>
          {translate('order_details_purchased_at') + purchasedAt}
        </Text>
        <Text style={textStyles.caption}>
          {translate('order_details_sold_by') + order.storeName}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  picture: {width: 64, height: 64, borderRadius: spacing.spacing1x},
  texts: {flex: 1, gap: spacing.spacingHalfx},
  line: {height: 16, borderRadius: spacing.spacingHalfx},
  shortLine: {width: '60%'},
});
