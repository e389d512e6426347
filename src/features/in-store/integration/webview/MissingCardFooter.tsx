import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {TavuCardPrototype} from '#/components/virtual-card/TavuCardPrototype';
import {getMissingCard, type SignedPurchase} from '#/credit/pending-operations/signedPurchases';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {isPinkOttDisplayActive} from '../../ott/selectors';
import {toCents} from '../../ott/toCents';
import {TAVU_NAV_FETCH_AMOUNT_TOTAL_SPACE} from './DefaultTavuFooter';
import {PageFooter} from './PageFooter';

/**
 * The footer of a merchant's page if the loan is signed but the one-time card is missing. Offers to get the
 * card.
 */
export function MissingCardFooter({
  purchase: {amount, isFetchingCard, loanUuid},
}: {
  purchase: SignedPurchase;
}) {
  const showPinkOtt = useSelector(isPinkOttDisplayActive);
  const dispatch = useDispatch();
  return (
    <PageFooter height={TAVU_NAV_FETCH_AMOUNT_TOTAL_SPACE}>
      <View style={styles.row}>
        <TavuCardPrototype
          orderAmount={amount && toCents(amount)}
          overrideLogosPx={20}
          showPinkOtt={showPinkOtt}
        />
        <FlatButton
          disabled={isFetchingCard}
          loading={isFetchingCard}
          onPress={() => dispatch(getMissingCard(loanUuid))}
          style={styles.button}
          text={translate('missing_card_get')}
        />
      </View>
    </PageFooter>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  button: {flex: 1},
});
