import {ScrollView} from 'react-native';
import {useSelector} from 'react-redux';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {getDisplayableAddress} from '#/components/virtual-card/getDisplayableAddress';
import {VirtualCardVisualizationWithDetails} from '#/components/virtual-card/VirtualCardVisualizationWithDetails';
import type {RootState} from '#/core/state';
import {NoLoan} from './NoLoan';

/** The virtual card that has paid for a purchase. The user opens it from the purchase's loan. */
export function VirtualCardDetailsScreen() {
  const overview = useSelector(({repayment}: RootState) => repayment.loanDetails?.overview);
  const card = overview?.virtualCardDetails;
  return card ? (
    <SafeScreen>
      <ScrollView>
        <VirtualCardVisualizationWithDetails
          fullAddress={getDisplayableAddress(card.address)}
          merchant={overview.title}
          virtualCardAmount={overview.amount.value.displayValue}
          virtualCardDetails={card}
        />
      </ScrollView>
    </SafeScreen>
  ) : (
    <NoLoan />
  );
}
