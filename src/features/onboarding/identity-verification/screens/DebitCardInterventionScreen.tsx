import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {LoadingView} from '#/components/messages/LoadingView';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {navigate, replaceScreen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useIsFetching} from '#/core/useIsFetching';
import {getCards} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {CardIllustration} from '#/svg/illustrations/CardIllustration';
import {stepCompleted} from '../actions';
import {StepMessage} from '../components/StepMessage';
import {VerificationStepsBaseStructure} from '../components/VerificationStepsBaseStructure';
import {getStepValues} from '../steps';

/**
 * Asks for a debit card. Continues automatically if the user already has one, or once they have added one.
 */
export function DebitCardInterventionScreen() {
  const steps = useSelector(({kyc}: RootState) => kyc.processedVerificationSteps);
  const cards = useSelector(({repayment}: RootState) => repayment.cards);
  const isFetchingCards = useIsFetching('debitCards');
  const {curIdx, curProgress, curStep, nextStep} = getStepValues(steps, 'DebitCardIntervention');
  const isDone = cards.length > 0 || curStep?.isComplete;
  const shouldContinue = useIsFocused() && isDone;
  const dispatch = useDispatch();

  useOnOpening(() => dispatch(getCards()));

  useEffect(() => {
    if (shouldContinue) {
      dispatch(stepCompleted(curIdx));
      // If this is the first screen of its navigator, it can only be replaced once the navigator has opened.
      const timer = setTimeout(() => replaceScreen(nextStep));
      return () => clearTimeout(timer);
    }
  }, [curIdx, dispatch, shouldContinue, nextStep]);

  if (isDone || isFetchingCards) {
    return <LoadingView />;
  }
  return (
    <VerificationStepsBaseStructure
      onNext={() => navigate({routeName: 'AddPaymentMethod'})}
      progress={curProgress}
      suffix={translate('add_debit_card_explanation')}
      title={translate('add_debit_card')}
    >
      <StepMessage drawing={<CardIllustration />} text={translate('add_debit_card_description')} />
    </VerificationStepsBaseStructure>
  );
}
