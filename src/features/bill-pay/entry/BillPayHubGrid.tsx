import {StyleSheet, View} from 'react-native';
import type {BillToPay} from '#/api/types/billPay';
import {Grid} from '#/components/cards/Grid';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, sizes, spacing} from '#/theme/theme';
import {BillerIcon} from '../components/BillerIcon';
import {openBill, openHub} from '../hub/openBill';
import {PillEntryPoint} from './PillEntryPoint';

type BillPayHubGridProps = {paid?: BillToPay[]; due: BillToPay[]};

/** Bills to view or to pay, followed by a button that opens the bill-pay hub. */
export function BillPayHubGrid({paid = [], due}: BillPayHubGridProps) {
  const renderBill = (billToPay: BillToPay) => {
    const {thumbnail, title} = billToPay.billerProductToRemind.billerProduct;
    const isPaid = billToPay.status === 'PAID';
    return (
      <PillEntryPoint
        icon={<BillerIcon thumbnail={thumbnail} />}
        key={billToPay.bill.uuid}
        onPress={() => openBill(billToPay)}
        subTitle={isPaid ? translate('bph_paid_label') : billToPay.formattedAmount.displayValue}
        subTitleIcon={isPaid ? 'check-circle' : undefined}
        title={title}
      />
    );
  };
  return (
    <Grid addHomeScreenPadding>
      {[...paid, ...due].map(renderBill)}
      <PillEntryPoint
        icon={
          <View style={styles.icon}>
            <Icon color={readableBlue} name="receipt" />
          </View>
        }
        onPress={openHub}
        title={translate('bill_pay_hub_grid_button')}
      />
    </Grid>
  );
}

const styles = StyleSheet.create({
  icon: {
    width: sizes.smallThumbnailSize,
    height: sizes.smallThumbnailSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.tavuBackgroundBlue,
  },
});
