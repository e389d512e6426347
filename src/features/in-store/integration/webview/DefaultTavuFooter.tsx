import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {MerchantDetails} from '#/api/types/inStore';
import {FlatButton} from '#/components/buttons/FlatButton';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {textStyles} from '#/components/text/textStyles';
import {TavuCardPrototype} from '#/components/virtual-card/TavuCardPrototype';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';
import {goToAmountEntryIfAllowed} from '../../ott/actions';
import {openOttFlow} from '../../ott/ottFlow';
import {getPurchaseWithoutCard} from '../../ott/selectors';
import {PageFooter} from './PageFooter';

/** The minimum height of the footer before there is a one-time card. */
const TAVU_NAV_FETCH_AMOUNT_TOTAL_SPACE = 80;

type DefaultTavuFooterProps = {
  /** The title of the screens that the footer opens. */
  ottFlowTitle: string;
  /** Whether the plans for the total on the page have been fetched. */
  paymentOptionsAlreadyFetched: boolean;
  /** Whether the page is the merchant's checkout. Also true if the app can't recognise the checkout. */
  inCheckoutPage: boolean;
  /** Whether a script on the page reads the order's total and fills in the one-time card. */
  hasJSInjection: boolean;
  /** Whether the plans for the total on the page are loading. */
  isLoading: boolean;
  merchantDetails: MerchantDetails | null;
  /** Whether the merchant is paid with a one-time card. */
  isOTT: boolean;
  showPinkOtt: boolean;
  /** Whether the user has to pay an earlier loan first. */
  isIntervened: boolean;
  /** Opens the first screen of the purchase flow. Only used for merchants without one-time cards. */
  open: () => void;
};

/** The footer of a merchant's page before there is a one-time card for the purchase. */
export function DefaultTavuFooter({
  ottFlowTitle: title,
  paymentOptionsAlreadyFetched,
  inCheckoutPage,
  hasJSInjection,
  isLoading,
  merchantDetails,
  isOTT,
  showPinkOtt,
  isIntervened,
  open,
}: DefaultTavuFooterProps) {
  const isCardMissing = Boolean(useSelector(getPurchaseWithoutCard));
  const dispatch = useDispatch();

  function explain() {
    if (isIntervened) {
      dispatch(emitAnalyticEventAction({name: 'CONCURRENT_LOAN_INTERSTITIAL_SCREEN_HIT'}));
      openOttFlow({screen: 'OTTSecondLoanIntervention', title});
    } else {
      openOttFlow({screen: 'OTTInjectionInstructions', title, params: {title}});
    }
  }

  function pay() {
    if (!isOTT) {
      open();
    } else if (!paymentOptionsAlreadyFetched) {
      dispatch(goToAmountEntryIfAllowed(title));
    } else if (merchantDetails?.existingLoanBlock) {
      const reminder = translate('ott_existing_loan_block_title');
      openOttFlow({screen: 'OTTExistingLoanBlock', title: reminder});
    } else {
      openOttFlow({screen: 'OTTPaymentSelection', title, params: {inStore: false}});
    }
  }

  const isWaiting = hasJSInjection && isLoading;
  const card = <TavuCardPrototype overrideLogosPx={20} showPinkOtt={showPinkOtt} />;
  return (
    <PageFooter height={TAVU_NAV_FETCH_AMOUNT_TOTAL_SPACE}>
      {inCheckoutPage ? (
        <View style={styles.row}>
          {card}
          <FlatButton
            disabled={isWaiting}
            loading={isWaiting}
            mode={isCardMissing ? 'text' : 'contained'}
            onPress={pay}
            style={styles.main}
            text={`${translate('pay_with_tavu_button')} Tavu`}
          />
        </View>
      ) : (
        <MultiplatformPressable onPress={explain} style={styles.row}>
          {card}
          <Text style={[textStyles.bold, styles.main]}>
            {translate(
              hasJSInjection ? 'ott_injection_checkout_explainer' : 'ott_injection_checkout_ready',
            )}
          </Text>
          <Icon name="chevron-right" />
        </MultiplatformPressable>
      )}
    </PageFooter>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  main: {flex: 1},
});
