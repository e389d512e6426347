import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {getCards} from '#/features/repayment/actions';
import {translate} from '#/localisation/i18n';
import {CardIllustration} from '#/svg/illustrations/CardIllustration';
import {stepCompleted} from '../actions';
import {StepMessage} from '../components/StepMessage';
import {VerificationStepsBaseStructure} from '../components/VerificationStepsBaseStructure';
import {getStepValues, openNextStep} from '../steps';

/** Wants a debit card. Who has saved one is done with it. */
export function DebitCardInterventionScreen() {
  const steps = useSelector(({kyc}: RootState) => kyc.processedVerificationSteps);
  const hasCard = useSelector(({repayment}: RootState) => repayment.cards.length > 0);
  const screenDetails = getStepValues(steps, 'DebitCardIntervention');
  const {curIdx, curStep, nextStep} = screenDetails;
  const dispatch = useDispatch();

  useEffect(() => {
    dispatch(getCards());
  }, [dispatch]);

  const isDone = hasCard && curStep?.isComplete === false;
  useEffect(() => {
    if (isDone) {
      dispatch(stepCompleted(curIdx));
    }
  }, [curIdx, dispatch, isDone]);

  return (
    <VerificationStepsBaseStructure
      onNext={() => (hasCard ? openNextStep(nextStep) : navigate({routeName: 'AddPaymentMethod'}))}
      screenDetails={screenDetails}
      suffix={translate('add_debit_card_explanation')}
      title={translate('add_debit_card')}
    >
      <StepMessage drawing={<CardIllustration />} text={translate('add_debit_card_description')} />
    </VerificationStepsBaseStructure>
  );
}
