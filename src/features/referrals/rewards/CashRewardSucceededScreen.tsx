import {useSelector} from 'react-redux';
import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {CashRewardScreen} from './CashRewardScreen';

/** Shows the receipt of the last withdrawal, or the form for a new one if there is no receipt. */
export function CashRewardSucceededScreen() {
  const receipt = useSelector(({reward}: RootState) => reward.rewardSucceededInfo);
  if (!receipt) {
    return <CashRewardScreen />;
  }
  const details = [
    {label: receipt.clabeLabel ?? '', value: receipt.clabe},
    {label: receipt.dateLabel ?? '', value: receipt.date},
    {label: receipt.disbursedAmountLabel ?? '', value: receipt.disbursedAmount},
  ];
  return (
    <ReceiptScreen
      buttonText={receipt.ctaDoneLabel || translate('ui_done')}
      details={details.filter(({value}) => value)}
      detailsTitle={receipt.detailsTitle ?? ''}
      onButtonPress={() => navigate({routeName: 'Home'})}
      title={receipt.detailsHeader || translate('cash_rewards_screen.sent')}
    />
  );
}
