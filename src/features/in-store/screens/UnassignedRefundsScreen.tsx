import {Fragment} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {readFailure} from '#/api/requests';
import type {UnassignedRefundContainer} from '#/api/types/bootstrap';
import {FlatButton} from '#/components/buttons/FlatButton';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {ProductHeader} from '#/components/checkout/ProductHeader';
import {ScreenDivider} from '#/components/checkout/ScreenDivider';
import {askFirst} from '#/components/messages/askFirst';
import {EmptyState} from '#/components/messages/EmptyState';
import {Spinner} from '#/components/messages/Spinner';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {bootstrap} from '#/session/bootstrap/actions';
import {colors, spacing} from '#/theme/theme';
import {assignVirtualCardRefundToLoan} from '../ott/actions';
import {getOtt, getUnassignedRefunds} from '../ott/selectors';

const getBootstrap = (state: RootState) => state.bootstrap;

/** Lists refunds from merchants. The user assigns each refund to the purchase that it belongs to. */
export function UnassignedRefundsScreen() {
  const refunds = useSelector(getUnassignedRefunds);
  const isLoading = useSelector(getOtt).isAwaitingNetworkRequest;
  const {error, isLoading: isFetching, payload} = useSelector(getBootstrap);
  const dispatch = useDispatch();
  if (!payload) {
    return (
      <PlaceholderScreen
        failure={!isFetching && error && readFailure(error)}
        heights={[44, 132, 132]}
        onRetry={() => dispatch(bootstrap())}
      />
    );
  }
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {refunds.length === 0 && <EmptyState title={translate('pending_refunds_none')} />}
        {refunds.map((refund, index) => (
          <Fragment key={refund.key}>
            {index > 0 && <ScreenDivider />}
            <Refund refund={refund} />
          </Fragment>
        ))}
      </ScrollView>
      {isLoading && (
        <View style={styles.cover}>
          <Spinner size="large" />
        </View>
      )}
    </View>
  );
}

function Refund({refund}: {refund: UnassignedRefundContainer}) {
  const dispatch = useDispatch();

  const confirm = (loanUuid: string, merchantName: string) =>
    askFirst({
      title: translate('pending_refunds_alert_confirm'),
      message: translate('pending_refunds_alert_description', {
        refundAmount: refund.amount.displayValue,
        merchantName,
      }),
      text: translate('pending_refunds_confirm'),
      onPress: () => dispatch(assignVirtualCardRefundToLoan({refundUuid: refund.key, loanUuid})),
      cancelText: translate('pending_refunds_cancel'),
    });

  return (
    <View style={styles.refund}>
      <View style={styles.texts}>
        <RepaymentHeader customStyle={textStyles.heading} title={refund.title} />
        <Text style={textStyles.body}>{refund.subtitle}</Text>
      </View>
      {refund.unassignedRefundLoans.map(({ctaLabel, loanDetails}) => (
        <ElevatedContainer customStyles={styles.loan} key={loanDetails.key}>
          <ProductHeader
            amountValue={loanDetails.amount.displayValue}
            date={loanDetails.subtitle}
            productIcon={loanDetails.appProductIcon}
            title={loanDetails.title}
          />
          <FlatButton
            mode="outlined"
            onPress={() => confirm(loanDetails.key, loanDetails.title)}
            text={ctaLabel}
          />
        </ElevatedContainer>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  content: {gap: spacing.spacing3x, paddingVertical: spacing.spacing2x},
  refund: {gap: spacing.spacing2x, paddingHorizontal: spacing.gutter},
  texts: {gap: spacing.spacingHalfx},
  loan: {gap: spacing.spacing2x},
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});
