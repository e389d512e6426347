import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {RoundIcon} from '#/svg/RoundIcon';
import {spacing} from '#/theme/theme';
import {getBatch} from '../selectors';
import {NothingOpen} from '../transactions/NothingOpen';

/** Says that several purchases are financed, and when the first payment is due. */
export function UseEverywhereBatchLoanConfirmationScreen() {
  const {confirmBatchResponse} = useSelector(getBatch) ?? {};
  if (!confirmBatchResponse) {
    return <NothingOpen />;
  }
  const {amountDetails, dueDateDetails} = confirmBatchResponse;
  return (
    <ScreenWithFooter
      footer={
        <FlatButtonLarge
          onPress={() => navigate({routeName: 'UseEverywhere'})}
          text={translate('ui_done')}
        />
      }
    >
      <View style={styles.message}>
        <RoundIcon name="check" size={72} />
        <ScreenTitle style={styles.title}>{translate('use_everywhere_batch_success')}</ScreenTitle>
      </View>
      <CheckoutStepContainer customStyle={styles.details}>
        <TextWithSubtext
          subtext={[amountDetails.value]}
          subtextStyle={styles.value}
          text={amountDetails.label}
          textStyle={textStyles.body}
        />
        <TextWithSubtext
          mainContainerStyle={styles.end}
          rightAligned
          subtext={[dueDateDetails.value]}
          subtextStyle={[styles.value, styles.right]}
          text={dueDateDetails.label}
          textStyle={textStyles.body}
        />
      </CheckoutStepContainer>
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  message: {alignItems: 'center', gap: spacing.spacing2x, paddingTop: spacing.spacing4x},
  title: {textAlign: 'center'},
  value: {fontSize: 18, fontWeight: 'bold'},
  end: {flexShrink: 1},
  right: {textAlign: 'right'},
  details: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing.spacing2x},
});
