import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {FormField} from '#/components/fields/FormField';
import {ItemPickerV2} from '#/components/fields/ItemPickerV2';
import {markRequired} from '#/components/fields/markRequired';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {formatTypedAmount, PriceFormatter, readTypedAmount} from '#/localisation/money';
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

/**
 * Returns the income in whole pesos, or null if it is invalid. For example, "15,00" is invalid, because it
 * may be "15,000" without its last digit.
 */
function readIncome(text: string): number | null {
  const [pesos = '', centavos] = readTypedAmount(text).split('.');
  const isCutShort = centavos !== undefined && pesos.length <= (text.includes(',') ? 3 : 2);
  return Number(pesos) > 1 && !isCutShort ? Number(pesos) : null;
}

const formatIncome = (income: number | null) =>
  income === null ? '$' : PriceFormatter.formatWhole(income);

function findIncomeError(text: string): string {
  if (text === '$') {
    return translate('ui_field_missing');
  }
  const amount = readTypedAmount(text);
  return translate(amount !== '' && Number(amount) <= 1 ? 'income_too_low' : 'amount_unclear');
}

export function OccupationEntryWithIncome() {
  const {occupation, income} = useSelector(({signup}: RootState) => signup);
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const [typedIncome, setTypedIncome] = useState(() => formatIncome(income));
  const [submitted, setSubmitted] = useState(false);
  const dispatch = useDispatch();

  const isIncomeValid = income !== null;
  const isValid = occupation !== '' && isIncomeValid;

  const chooseOccupation = (value: string) => {
    dispatch(updateOccupation(value));
    dispatch(emitAnalyticEventAction({name: 'OCCUPATION_ENTRY_OCCUPATION_TAP'}));
  };

  const changeIncome = (typed: string) => {
    const text = formatTypedAmount(typed);
    setTypedIncome(text);
    dispatch(updateIncome(readIncome(text)));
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
        error={isIncomeValid ? null : findIncomeError(typedIncome)}
        isSubmitted={submitted}
        keyboardType="numeric"
        label={markRequired('income_screen_title')}
        onBlur={() => income !== null && setTypedIncome(formatIncome(income))}
        onChangeText={changeIncome}
        // Hide the comma while the user edits the number, because it would end up in the wrong place.
        onFocus={() => income !== null && setTypedIncome(`$${income}`)}
        onSubmitEditing={submit}
        selectTextOnFocus
        value={typedIncome}
      />
    </OnboardingScreen>
  );
}
