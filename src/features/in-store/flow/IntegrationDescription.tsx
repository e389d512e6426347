import {CompressedElevatedContainer} from '#/components/cards/CompressedElevatedContainer';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {translate} from '#/localisation/i18n';
import {ModalStep} from './ModalStep';

type IntegrationDescriptionProps = {
  merchantName: string;
  isOTT: boolean;
  onNext: () => void;
  isLoading?: boolean;
  errorMessage?: string;
};

/** Explains how to buy at a merchant with Tavu. */
export function IntegrationDescription({
  merchantName,
  isOTT,
  onNext,
  isLoading,
  errorMessage,
}: IntegrationDescriptionProps) {
  const ending = isOTT ? '_ott' : '';
  return (
    <ModalScrollView>
      <ModalStep
        buttonText={translate(isOTT ? 'create_card_ott' : 'direct_integration_continue_button')}
        errorMessage={errorMessage}
        isAwaitingNetworkRequest={isLoading}
        onNext={onNext}
        subtitle={translate(`merchant_description${ending}`)}
        title={
          isOTT
            ? translate('merchant_name_title_ott', {0: merchantName})
            : `${merchantName || 'Tavu'} ${translate('merchant_name_title')}`
        }
      >
        <CompressedElevatedContainer
          firstRowSubtitle=""
          firstRowTitle={translate(`merchant_integration_step_one${ending}`)}
          headerString={translate('ott_instructions_how_it_works')}
          secondRowSubtitle=""
          secondRowTitle={translate(`merchant_integration_step_two${ending}`)}
          thirdRowSubtitle=""
          thirdRowTitle={translate(`merchant_integration_step_three${ending}`)}
        />
      </ModalStep>
    </ModalScrollView>
  );
}
