import {StyleSheet, Text, View} from 'react-native';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {CardIcon} from '#/components/cards/CardIcon';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import type {MarketplaceLoanDetails} from '#/credit/actions';
import {dateFormatter} from '#/localisation/dateFormatter';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import {customColors, fonts, spacing} from '#/theme/theme';
import {getDeliveryWindow} from './getDeliveryWindow';
import {setMerchantIcon} from './setMerchantIcon';

type Order = Partial<MarketplaceLoanDetails> &
  Pick<MarketplaceLoanDetails, 'orderId' | 'fulfillmentStatus'> & {orderCreatedAt: string};

const contactSupport = (text: TranslationKey, {orderId}: Order) =>
  sendWhatsAppMessageOrEmail(translate(text, {orderId}));

/** Opens the carrier's tracking page. If the order has no tracking link, opens a chat with support. */
async function trackOrder(order: Order) {
  const {trackingLink} = order;
  if (!trackingLink?.startsWith('http')) {
    await contactSupport('order_tracking_support_message', order);
    return;
  }
  try {
    await openAddress(trackingLink);
  } catch (error) {
    console.warn('The page of the parcel does not open', error);
  }
}

const formatEstimate = ({orderCreatedAt, minDeliveryDays, maxDeliveryDays}: Order) =>
  translate(
    'order_details_estimated_delivery',
    getDeliveryWindow(orderCreatedAt, minDeliveryDays, maxDeliveryDays),
  );

interface Status {
  title: TranslationKey;
  describe: (order: Order) => string;
  button?: {text: TranslationKey; press: (order: Order) => Promise<void>};
  isWarning?: boolean;
}

const inProgress: Status = {title: 'order_details_in_progress', describe: formatEstimate};
const trackable: Status = {
  ...inProgress,
  button: {text: 'order_details_track_cta', press: trackOrder},
};
const failed: Status = {
  title: 'order_details_failed',
  describe: () => translate('order_details_contact_support'),
  button: {
    text: 'order_details_get_support',
    press: order => contactSupport('order_details_generic_support', order),
  },
  isWarning: true,
};

const statuses = new Map<string, Status>([
  ['not_fulfilled', inProgress],
  ['fulfilled', trackable],
  ['shipped', trackable],
  [
    'delivered',
    {
      title: 'order_details_delivered',
      describe: ({deliveredAt}) =>
        deliveredAt
          ? translate('order_details_delivered_at', {
              deliveredAt: dateFormatter(deliveredAt),
            })
          : '',
    },
  ],
  ['failed', failed],
  ['canceled', failed],
  ['missing_information', {...failed, title: 'order_details_failed_info_missing'}],
]);

/** The delivery status of an order. Renders nothing if the status is unknown. */
export function OrderStatusContainer(order: Order) {
  const status = statuses.get(order.fulfillmentStatus);
  if (!status) {
    return null;
  }
  const {button, describe, isWarning, title} = status;
  const color = isWarning ? readableColor(customColors.alert) : readableBlue;
  const merchantIcon = setMerchantIcon(order.fulfilledBy);
  return (
    <View style={styles.section}>
      <RepaymentHeader title={translate('order_details_shipping_info')} />
      <ElevatedContainer customStyles={styles.card}>
        <WrappingRow
          end={
            button && (
              <FlatButtonSmall
                borderColor={color}
                mode="outlined"
                onPress={() => button.press(order)}
                text={translate(button.text)}
                textColor={color}
              />
            )
          }
        >
          <Text style={[textStyles.label, fonts.medium, {color}]}>{translate(title)}</Text>
          <Text style={textStyles.body}>{describe(order)}</Text>
        </WrappingRow>
        {order.deliveryCode && (
          <View style={styles.row}>
            <Text style={[textStyles.body, styles.texts]}>
              {translate('order_details_delivery_code')}
            </Text>
            <Text style={textStyles.title}>{order.deliveryCode}</Text>
          </View>
        )}
        {order.fulfilledBy && (
          <View style={styles.row}>
            <Text style={[textStyles.body, styles.texts]}>
              {translate('order_details_fulfilled_by')}
            </Text>
            {merchantIcon && <CardIcon icon={merchantIcon} imageStyle={styles.logo} />}
            <Text style={textStyles.bold}>{order.fulfilledBy}</Text>
          </View>
        )}
      </ElevatedContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: spacing.spacingOneAndHalfx},
  card: {gap: spacing.spacingOneAndHalfx},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  texts: {flex: 1},
  logo: {width: 24, height: 24, borderRadius: spacing.spacingHalfx},
});
