import {useSelector} from 'react-redux';
import {NothingToContinue} from '#/components/screens/laterStep';
import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';

/** The receipt of the last withdrawal. */
export function CashRewardSucceededScreen() {
  const receipt = useSelector(({reward}: RootState) => reward.rewardSucceededInfo);
  if (!receipt) {
    return <NothingToContinue />;
  }
  const details = [
    {label: receipt.disbursedAmountLabel ?? '', value: receipt.disbursedAmount},
    {label: receipt.dateLabel ?? '', value: receipt.date},
    {label: receipt.clabeLabel ?? '', value: receipt.clabe},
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
