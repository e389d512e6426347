import {StyleSheet, View} from 'react-native';
import type {PaymentDetails} from '#/api/types/payments';
import {usePressedKey} from '#/components/buttons/usePressedKey';
import {ActionComponent} from '#/components/serverActions';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {spacing} from '#/theme/theme';
import {PaymentDetailsItem} from './PaymentDetailsItem';

type LoansInstallmentsPerPaymentProps = {
  details: PaymentDetails;
  isAwaitingNetworkRequest: boolean;
};

/** The parts of a payment: the instalments of loans, and the refunds that reduce it. */
export function LoansInstallmentsPerPayment({
  details: {section},
  isAwaitingNetworkRequest,
}: LoansInstallmentsPerPaymentProps) {
  const [pressedKey, setPressedKey] = usePressedKey(isAwaitingNetworkRequest);
  return (
    <View style={styles.list}>
      <RepaymentHeader title={section.title} />
      {section.refunds?.map((refund, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a refund has no identity
        <PaymentDetailsItem key={`refund ${index}`} {...refund} />
      ))}
      {section.payments.map(({amount, appProductIcon, key, onPress, subtitle, title}) => (
        <ActionComponent action={onPress} key={key}>
          {runAction => (
            <PaymentDetailsItem
              amount={amount}
              icon={appProductIcon}
              isLoading={key === pressedKey}
              onPress={() => {
                setPressedKey(key);
                runAction();
              }}
              subtitle={subtitle}
              title={title}
            />
          )}
        </ActionComponent>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({list: {gap: spacing.spacingOneAndHalfx}});
