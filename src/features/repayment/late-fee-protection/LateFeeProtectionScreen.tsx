import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {LateFeeProtectionDetails} from '#/api/types/payments';
import {CardContainerWithCta} from '#/components/cards/CardContainerWithCta';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {ScreenDivider} from '#/components/checkout/ScreenDivider';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useFailure} from '#/core/useIsFetching';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {ShieldIllustration} from '#/svg/illustrations/ShieldIllustration';
import {spacing} from '#/theme/theme';
import {getLateFeeProtectionDetails, optOutLateFeeProtection} from './actions';
import {ContainerToggle} from './ContainerToggle';

const chooseCard = () => navigate({routeName: 'SetLateFeeProtectionCard'});

/** Turns late-fee protection on or off. While it is on, a debit card pays what would otherwise be overdue. */
export function LateFeeProtectionScreen() {
  const {payload, isLoading} = useSelector(({lateFeeProtection}: RootState) => lateFeeProtection);
  const failure = useFailure('lateFeeProtection');
  const dispatch = useDispatch();
  useOnOpening(() => dispatch(getLateFeeProtectionDetails()));

  if (payload) {
    return <Protection details={payload} isLoading={isLoading} />;
  }
  return (
    <PlaceholderScreen
      failure={failure}
      heights={[120, 48, 88, 56]}
      onRetry={() => dispatch(getLateFeeProtectionDetails())}
    />
  );
}

type ProtectionProps = {details: LateFeeProtectionDetails; isLoading: boolean};

function Protection({details, isLoading}: ProtectionProps) {
  const {description, isEnabled, lateFeesAvoidedContainer, optOutAlert, selectedCard} = details;
  const dispatch = useDispatch();

  const confirmOptOut = () =>
    showAlert({
      title: optOutAlert.title,
      message: optOutAlert.description,
      buttons: [
        {text: optOutAlert.dismissLabel, style: 'cancel'},
        {text: optOutAlert.actionLabel, onPress: () => dispatch(optOutLateFeeProtection())},
      ],
    });

  return (
    <ScreenWithFooter>
      <View style={styles.introduction}>
        <ShieldIllustration height={120} width={150} />
        <Text style={[textStyles.label, styles.centered]}>{description}</Text>
      </View>
      <ElevatedContainer customStyles={styles.avoided}>
        <Text style={[textStyles.figure, styles.amount]}>
          {lateFeesAvoidedContainer.feesAvoided.display.displayValue}
        </Text>
        <Text style={textStyles.body}>{lateFeesAvoidedContainer.title}</Text>
      </ElevatedContainer>
      <ScreenDivider />
      <ContainerToggle
        isEnabled={isEnabled}
        isLoading={isLoading}
        onValueChange={isEnabled ? confirmOptOut : chooseCard}
        title={translate('account_late_fee_protection')}
      />
      {selectedCard && (
        <CardContainerWithCta
          cardDetails={{lastFour: selectedCard.lastFourDigits, brand: selectedCard.brand}}
          ctaText={translate('late_fee_protection_change')}
          onPress={chooseCard}
          title={translate('late_fee_protection_payment_method')}
        />
      )}
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  introduction: {alignItems: 'center', gap: spacing.spacing2x},
  centered: {textAlign: 'center'},
  avoided: {alignItems: 'center'},
  amount: {color: readableBlue},
});
