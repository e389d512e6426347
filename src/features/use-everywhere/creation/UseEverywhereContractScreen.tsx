import {StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {DocumentPages} from '#/components/screens/DocumentPages';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {usePdfStorage} from '#/components/screens/usePdfStorage';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {colors, shadows, spacing} from '#/theme/theme';
import {createAccount, getUseEverywhereContract} from '../actions';
import {getUseEverywhere} from '../selectors';
import {useIsBusyWith} from '../useIsBusyWith';

/** Shows the card's contract. If the user hasn't signed it yet, they can accept it here. */
export function UseEverywhereContractScreen() {
  const {contractDetails} = useSelector(getUseEverywhere);
  const document = usePdfStorage(contractDetails?.contractUrl);
  const isSigning = useIsBusyWith(createAccount);
  const isWaiting = useIsBusyWith(getUseEverywhereContract) || document.isLoading;
  // Keep the button until the card is created, which happens after the contract is signed.
  const isOffered = contractDetails && (!contractDetails.isAlreadySigned || isSigning);
  const dispatch = useDispatch();
  // The contract's URL expires, so request a new one.
  const loadAgain = () => {
    dispatch(getUseEverywhereContract());
    document.refetch();
  };
  return (
    <SafeScreen>
      <DocumentPages
        isLoading={isWaiting}
        onRetry={loadAgain}
        onUnreadable={document.onUnreadable}
        pdfUri={document.pdfUri}
        title={translate('use_everywhere_contract_header')}
      />
      {isOffered && (document.pdfUri || !isWaiting) && (
        <ScreenFooter style={styles.panel}>
          <Text style={textStyles.body}>{translate('use_everywhere_contract_explainer')}</Text>
          <ActionButtons
            disabled={isSigning}
            isGuarded
            loading={isSigning}
            onPress={() => dispatch(createAccount())}
            text={translate('use_everywhere_contract_accept')}
          />
        </ScreenFooter>
      )}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: spacing.spacing2x,
    paddingTop: spacing.gutter,
    backgroundColor: colors.surface,
    boxShadow: shadows.card,
  },
});
