import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {FormField} from '#/components/fields/FormField';
import {ItemPickerV2} from '#/components/fields/ItemPickerV2';
import {markRequired} from '#/components/fields/markRequired';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {OnboardingScreen} from '../components/OnboardingScreen';
import {submitSignupStep, updateIncome, updateOccupation} from '../sign-up/actions';

const OCCUPATIONS = [
  ['CONTRACTOR', 'onboarding_occupation_contractor'],
  ['PRIVATE_EMPLOYEE', 'onboarding_occupation_private_employee'],
  ['PUBLIC_EMPLOYEE', 'onboarding_occupation_public_employee'],
  ['SELF_EMPLOYED', 'onboarding_occupation_self_employed'],
  ['STUDENT', 'onboarding_occupation_student'],
  ['OTHER', 'onboarding_occupation_other'],
] as const;

/** Returns the income in whole pesos. Only a final ".50" contains centavos: other points separate thousands. */
const readIncome = (typed: string): number =>
  Number(typed.replace(/\.\d\d$/, '').replaceAll('.', ''));

export function OccupationEntryWithIncome() {
  const {occupation, income} = useSelector(({signup}: RootState) => signup);
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const [typedIncome, setTypedIncome] = useState(income ? String(income) : '');
  const [submitted, setSubmitted] = useState(false);
  const dispatch = useDispatch();

  const isIncomeValid = income > 1;
  const isValid = occupation !== '' && isIncomeValid;

  const chooseOccupation = (value: string) => {
    dispatch(updateOccupation(value));
    dispatch(emitAnalyticEventAction({name: 'OCCUPATION_ENTRY_OCCUPATION_TAP'}));
  };

  const changeIncome = (text: string) => {
    const typed = text.replace(/[^\d.]/g, '');
    setTypedIncome(typed);
    dispatch(updateIncome(readIncome(typed)));
  };

  const submit = () => {
    setSubmitted(true);
    if (isValid) {
      dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_OCCUPATION_SUBMIT'}));
      dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_INCOME_SUBMIT'}));
      dispatch(submitSignupStep());
    }
  };

  return (
    <OnboardingScreen
      cta={translate('ui_continue_upper')}
      isLoading={isLoading}
      isValid
      label={translate('signup_occupation_income_header')}
      onSubmit={submit}
      screenName="OccupationEntryWithIncome"
    >
      <ItemPickerV2
        inputLabel={markRequired('onboarding_occupation_hint')}
        items={OCCUPATIONS.map(([value, key]) => `${translate(key)}:${value}`)}
        onValueChange={chooseOccupation}
        placeHolder={translate('ui_select')}
        submitted={submitted}
        value={occupation}
      />
      <FormField
        error={
          isIncomeValid ? null : translate(typedIncome ? 'income_too_low' : 'ui_field_missing')
        }
        isSubmitted={submitted}
        keyboardType="numeric"
        label={markRequired('income_screen_title')}
        onChangeText={changeIncome}
        onSubmitEditing={submit}
        value={`$${typedIncome}`}
      />
    </OnboardingScreen>
  );
}
