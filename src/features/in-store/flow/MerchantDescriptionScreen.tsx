import {useDispatch, useSelector} from 'react-redux';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {Input} from '#/components/fields/Input';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {setMerchantDescription} from '../ott/actions';
import {getOtt} from '../ott/selectors';
import {ModalStep} from './ModalStep';
import {useFlowError} from './useFlowError';

/** Lets the user enter the name of a merchant that the app doesn't list. */
export function MerchantDescriptionScreen() {
  const {merchantDescription = '', isAwaitingNetworkRequest} = useSelector(getOtt);
  const errorMessage = useFlowError();
  const dispatch = useDispatch();
  return (
    <ModalScrollView keyboardShouldPersistTaps="never">
      <ModalStep
        disableCTA={merchantDescription.trim() === ''}
        errorMessage={errorMessage}
        isAwaitingNetworkRequest={isAwaitingNetworkRequest}
        onNext={() => navigate({routeName: 'OTTAmountEntry'})}
        subtitle={translate('merchant_description_screen_description')}
        title={translate('merchant_description_screen_title')}
      >
        <Input
          accessibilityLabel={translate('merchant_description_screen_title')}
          onChangeText={description => dispatch(setMerchantDescription(description))}
          placeholder="Mercado Libre"
          v2
          value={merchantDescription}
        />
      </ModalStep>
    </ModalScrollView>
  );
}
