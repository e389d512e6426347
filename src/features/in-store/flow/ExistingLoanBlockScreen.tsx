import {useDispatch, useSelector} from 'react-redux';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {translate} from '#/localisation/i18n';
import {cancelBlockingLoan} from '../ott/actions';
import {getOtt} from '../ott/selectors';
import {MerchantDetailsContainer} from './MerchantDetailsContainer';
import {ModalStep} from './ModalStep';
import {useFlowError} from './useFlowError';

/** Shows an earlier purchase that the user has to cancel before they can buy again. */
export function ExistingLoanBlockScreen() {
  const {merchantDetails, isAwaitingNetworkRequest} = useSelector(getOtt);
  const errorMessage = useFlowError();
  const dispatch = useDispatch();
  const block = merchantDetails?.existingLoanBlock;
  return (
    <ModalScrollView>
      <ModalStep
        buttonText={translate('ott_cancel_loan')}
        errorMessage={errorMessage}
        isAwaitingNetworkRequest={isAwaitingNetworkRequest}
        isGuarded
        onNext={() => dispatch(cancelBlockingLoan())}
        subtitle={block?.description}
        title={block?.title}
      >
        {block && (
          <MerchantDetailsContainer
            bottomLeftLabel={block.loanOriginated}
            bottomRightLabel={block.loanDetails?.label}
            bottomRightValue={block.loanDetails?.value.displayValue}
            merchantName={block.merchantName}
            productIcon={block.merchantIcon}
          />
        )}
      </ModalStep>
    </ModalScrollView>
  );
}
