import {useState} from 'react';
import {Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {CurpDetails} from '#/api/types/signup';
import {FormField} from '#/components/fields/FormField';
import {ItemPickerV2} from '#/components/fields/ItemPickerV2';
import {useOnLeaving} from '#/components/screens/useOnLeaving';
import {textStyles} from '#/components/text/textStyles';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {MexicanStates} from '#/features/addresses/entry/mexicanStates';
import {maybeUpdateReferralLink} from '#/features/referrals/actions';
import {translate} from '#/localisation/i18n';
import {readWords} from '#/localisation/typedText';
import {deviceIntegrity} from '#/platform/deviceIntegrity';
import {OnboardingScreen} from '../components/OnboardingScreen';
import {getSignupPhoneNumber} from '../selectors';
import {getGenerateCurp, updateCurpDetailsPayload} from '../sign-up/actions';
import {TavuDatePicker, yearsAgo} from '../sign-up/components/TavuDatePicker';

const ADULT_AGE = 18;

const NAMES = [
  ['name', 'signup_curp_details_name', 'given-name', 'ui_field_missing'],
  ['paternalLastName', 'signup_curp_details_paternal_last_name', 'family-name', 'ui_field_missing'],
  [
    'maternalLastName',
    'signup_curp_details_maternal_last_name',
    'off',
    'signup_no_maternal_last_name',
  ],
] as const;

const isBlank = (text?: string): boolean => !text?.trim();

function readBirthDate({yearOfBirth, monthOfBirth, dayOfBirth}: CurpDetails): Date | undefined {
  return yearOfBirth && monthOfBirth && dayOfBirth
    ? new Date(yearOfBirth, monthOfBirth - 1, dayOfBirth)
    : undefined;
}

/** Asks for the details from which the back end generates the CURP. */
export function CurpDetailsEntryScreen() {
  const details = useSelector(({signup}: RootState) => signup.curpDetails);
  const phoneNumber = useSelector(getSignupPhoneNumber);
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const [submitted, setSubmitted] = useState(false);
  const dispatch = useDispatch();

  // If the user returns with another phone number, the form is empty.
  useOnLeaving(() => setSubmitted(false));

  const {name, paternalLastName, maternalLastName, gender, stateOfBirth} = details;
  const birthDate = readBirthDate(details);
  const isComplete =
    birthDate &&
    ![name, paternalLastName, maternalLastName, gender, stateOfBirth].some(text => isBlank(text));
  const change = (changes: CurpDetails) => dispatch(updateCurpDetailsPayload(changes));

  const submit = () => {
    const trimmedDetails = {...details};
    for (const [field] of NAMES) {
      trimmedDetails[field] = readWords(details[field] ?? '');
    }
    change(trimmedDetails);
    setSubmitted(true);
    if (phoneNumber && trimmedDetails.name) {
      dispatch(maybeUpdateReferralLink({name: trimmedDetails.name, phoneNumber}));
    }
    if (isComplete) {
      dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_SUBMIT_CURP_DETAILS'}));
      dispatch(getGenerateCurp(trimmedDetails));
    }
  };

  return (
    <OnboardingScreen
      cta={translate('ui_continue_upper')}
      errorMessage={submitted && !isComplete ? translate('address_form_incomplete') : null}
      isLoading={isLoading}
      isValid
      label={translate('signup_curp_details_header')}
      onMount={deviceIntegrity.prepare}
      onSubmit={submit}
      screenName="CurpDetailsEntry"
    >
      {NAMES.map(([field, key, autoComplete, missing]) => (
        <FormField
          autoCapitalize="words"
          autoComplete={autoComplete}
          error={isBlank(details[field]) ? translate(missing) : null}
          isSubmitted={submitted}
          key={field}
          label={translate(key)}
          onChangeText={text => change({[field]: text})}
          value={details[field] ?? ''}
        />
      ))}
      <TavuDatePicker
        error={submitted && !birthDate ? translate('ui_field_missing') : null}
        initialDate={yearsAgo(ADULT_AGE)}
        label={translate('onboarding_birth_date')}
        onDateChange={date =>
          change({
            dayOfBirth: date.getDate(),
            monthOfBirth: date.getMonth() + 1,
            yearOfBirth: date.getFullYear(),
          })
        }
        value={birthDate}
      />
      <ItemPickerV2
        inputLabel={translate('signup_curp_details_gender')}
        items={[
          translate('ui_gender_male'),
          translate('ui_gender_female'),
          translate('ui_gender_x'),
        ]}
        onValueChange={value => change({gender: value as CurpDetails['gender']})}
        placeHolder={translate('ui_select')}
        submitted={submitted}
        value={gender}
      />
      <ItemPickerV2
        error={submitted && !stateOfBirth ? translate('signup_born_abroad') : null}
        inputLabel={translate('signup_curp_details_state_ob')}
        items={MexicanStates}
        onValueChange={value => change({stateOfBirth: value})}
        placeHolder={translate('ui_select')}
        value={stateOfBirth}
      />
      <Text style={textStyles.body}>{translate('signup_curp_details_disclaimer')}</Text>
    </OnboardingScreen>
  );
}
