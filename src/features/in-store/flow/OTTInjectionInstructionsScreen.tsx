import {useDispatch} from 'react-redux';
import {CompressedElevatedContainer} from '#/components/cards/CompressedElevatedContainer';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {navigateBack, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {goToAmountEntryIfAllowed} from '../ott/actions';
import {ModalStep} from './ModalStep';

type OTTInjectionInstructionsScreenProps = {
  route: {params: RouteParams['OTTInjectionInstructions']};
};

/** Explains how to pay on a merchant's website. Shown before the user has reached the checkout. */
export function OTTInjectionInstructionsScreen({route}: OTTInjectionInstructionsScreenProps) {
  const dispatch = useDispatch();
  return (
    <ModalScrollView>
      <ModalStep
        buttonText={translate('ott_force_checkout_cta')}
        onNext={navigateBack}
        secondaryCTA={() => dispatch(goToAmountEntryIfAllowed(route.params.title))}
        secondaryCTAText={translate('ott_force_checkout_secondary_cta')}
      >
        <CompressedElevatedContainer
          firstRowSubtitle={translate('ott_force_checkout_subtitle_one')}
          firstRowTitle={translate('ott_force_checkout_title_one')}
          headerString={translate('ott_force_checkout_header_title')}
          secondRowSubtitle={translate('ott_force_checkout_subtitle_two')}
          secondRowTitle={translate('ott_force_checkout_title_two')}
          thirdRowSubtitle={translate('ott_force_checkout_subtitle_three')}
          thirdRowTitle={translate('ott_force_checkout_title_three')}
        />
      </ModalStep>
    </ModalScrollView>
  );
}
