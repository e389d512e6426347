import {ScrollView, StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import {getDisplayableAddress} from '#/components/virtual-card/getDisplayableAddress';
import {VirtualCardVisualizationWithDetails} from '#/components/virtual-card/VirtualCardVisualizationWithDetails';
import type {RootState} from '#/core/state';
import {colors} from '#/theme/theme';
import {NoLoan} from './NoLoan';

/** The card that was used for the purchase behind the open loan. */
export function VirtualCardDetailsScreen() {
  const overview = useSelector(({repayment}: RootState) => repayment.loanDetails?.overview);
  const card = overview?.virtualCardDetails;
  return card ? (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      <ScrollView>
        <VirtualCardVisualizationWithDetails
          fullAddress={getDisplayableAddress(card.address)}
          merchant={overview.title}
          virtualCardAmount={overview.amount.value.displayValue}
          virtualCardDetails={card}
        />
      </ScrollView>
    </SafeAreaView>
  ) : (
    <NoLoan />
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: colors.background}});
