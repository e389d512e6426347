import {StyleSheet, Text, View} from 'react-native';
import type {BatchLoanInfo, BreakdownLine, LoanInfo} from '#/api/types/loanOffer';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ActionComponent} from '#/components/serverActions';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';
import {BillLinesV2} from './BillLinesV2';
import {BreakdownDetails} from './BreakdownDetails';
import {CheckoutStepContainer} from './CheckoutStepContainer';
import {PaymentSchedule} from './PaymentSchedule';

type BillBreakdownV2Props = {
  lineItems: BreakdownLine[];
  details?: string[];
  selectedPaymentOption?: {title?: string; isUpfrontPaymentRequired?: boolean} | null;
  /** Hides the loan's notes, because they are about signing it: "By confirming, you accept the contract". */
  isSigned?: boolean;
} & (
  | {loanInfo: Omit<LoanInfo, 'loanUuid' | 'breakdown'>; batchInfo?: null}
  | {batchInfo: Omit<BatchLoanInfo, 'breakdown'>; loanInfo?: null}
);

/** The costs of a loan and its payment schedule, at the end of a checkout and on its receipt. */
export function BillBreakdownV2({
  lineItems,
  details,
  selectedPaymentOption,
  isSigned = false,
  loanInfo,
  batchInfo,
}: BillBreakdownV2Props) {
  const {schedule, notes} = loanInfo ?? batchInfo;
  const hasUpfrontPayment = !!selectedPaymentOption?.isUpfrontPaymentRequired;
  const contracts = batchInfo?.contractsDetails;
  return (
    <View style={styles.boxes}>
      <CheckoutStepContainer>
        <BoxTitle
          text={
            batchInfo?.breakdownLabel ?? selectedPaymentOption?.title ?? loanInfo?.breakdownLabel
          }
        />
        {lineItems.map((lineItem, index) => {
          const isFirsLine = index === 0;
          // The first line is the upfront payment, so hide it if there is none.
          return isFirsLine && !hasUpfrontPayment ? null : (
            <BillLinesV2
              isFirsLine={isFirsLine}
              isLastLine={index === lineItems.length - 1}
              // biome-ignore lint/suspicious/noArrayIndexKey: two lines may be equal
              key={index}
              lineItem={lineItem}
            />
          );
        })}
        <BreakdownDetails details={details} />
      </CheckoutStepContainer>
      <CheckoutStepContainer>
        <BoxTitle text={batchInfo?.scheduleLabel ?? loanInfo?.scheduleLabel} />
        <PaymentSchedule
          notes={isSigned ? [] : notes}
          schedule={schedule}
          viewContractAction={loanInfo?.viewContractAction}
        />
      </CheckoutStepContainer>
      {contracts && (
        <CheckoutStepContainer>
          {contracts.map(({title, subtitle, action}, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two contracts may read the same
            <View key={index} style={styles.contract}>
              <TextWithSubtext
                mainContainerStyle={styles.contractTexts}
                subtext={[subtitle]}
                subtextStyle={textStyles.body}
                text={title}
                textStyle={styles.contractTitle}
              />
              {action && (
                <ActionComponent action={action}>
                  {onPress => (
                    <MultiplatformPressable onPress={onPress} style={styles.contractAction}>
                      <Text style={[textStyles.body, styles.link]}>{action.label}</Text>
                    </MultiplatformPressable>
                  )}
                </ActionComponent>
              )}
            </View>
          ))}
        </CheckoutStepContainer>
      )}
    </View>
  );
}

function BoxTitle({text}: {text?: string | null}) {
  return text ? <Text style={[textStyles.title, styles.title]}>{text}</Text> : null;
}

const styles = StyleSheet.create({
  boxes: {gap: spacing.spacing2x},
  title: {marginBottom: spacing.spacing1x},
  contract: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
  },
  contractTexts: {flex: 1},
  contractTitle: {fontSize: 12, color: readableColor(customColors.tavuGray)},
  contractAction: {maxWidth: '45%', minHeight: 44, justifyContent: 'center'},
  link: {color: readableBlue, textAlign: 'right'},
});
