import {useState} from 'react';
import {PixelRatio, ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {AddressMX} from '#/api/types/address';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {ItemPickerV2} from '#/components/fields/ItemPickerV2';
import {markRequired} from '#/components/fields/markRequired';
import {SignupFlowHeaderDivider} from '#/components/headers/SignupFlowHeaderDivider';
import {askFirst} from '#/components/messages/askFirst';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import type {RootState} from '#/core/state';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {confirmedAddress, postAddress, setState, updateAddress} from '../actions';
import {AddressField} from '../components/AddressField';
import {DefaultAddressToggle} from '../components/DefaultAddressToggle';
import {AddressAction, type AddressFormParams, AddressType} from '../entry/addressTypes';
import {MexicanStates} from '../entry/mexicanStates';
import {getFieldError, hasInvalidCharacters} from '../fieldChecks';
import {getAddressState} from '../selectors';
import {useAddressPrefill} from './useAddressPrefill';

const TITLES: Record<AddressType, TranslationKey> = {
  [AddressType.MARKETPLACE]: 'address_entry_marketplace',
  [AddressType.SIGNUP]: 'signup_enter_address',
  [AddressType.USE_EVERYWHERE]: 'address_entry_use_everywhere',
  [AddressType.PERSONAL_DETAILS]: 'personal_details_address_entry_title',
};

/** The fields that are filled in when the user selects a place in the search. */
const LOOKED_UP_FIELDS = ['street', 'colony', 'city', 'state', 'postalCode'] as const;
const REQUIRED_FIELDS = [...LOOKED_UP_FIELDS, 'buildingNumber'] as const;
const REQUIRED_DELIVERY_FIELDS = [...REQUIRED_FIELDS, 'addressedTo', 'reference'] as const;

/** Whether a request of the sign-up is in flight, which can happen while this screen is open. */
const getIsSignupBusy = ({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest;

/** Whether the address still belongs to the selected place. */
const isSamePlace = (address: AddressMX, place: AddressMX) =>
  LOOKED_UP_FIELDS.every(field => address[field] === place[field]);

export function AddressCompletionScreen({route}: {route: {params: AddressFormParams}}) {
  const {addressType, addressAction} = route.params;
  const isSignup = addressType === AddressType.SIGNUP;
  const {address, originalGoogleAddress, isLoading} = useSelector(getAddressState);
  const isSignupBusy = useSelector(getIsSignupBusy);
  const isBusy = isLoading || (isSignup && isSignupBusy);
  const [submitted, setSubmitted] = useState(false);
  const dispatch = useDispatch();
  useAddressPrefill();

  const record = address ?? {};
  const isValid =
    (isSignup ? REQUIRED_FIELDS : REQUIRED_DELIVERY_FIELDS).every(
      field => !getFieldError(record[field]),
    ) && !hasInvalidCharacters(record.deliveryInstructions);

  function handleAddOrEditAddress() {
    const {uuid} = record;
    const isNew = addressAction === AddressAction.ADD || !uuid;
    const save = () => dispatch(isNew ? postAddress(record) : updateAddress({...record, uuid}));
    if (originalGoogleAddress && isSamePlace(record, originalGoogleAddress)) {
      save();
      return;
    }
    const texts = isNew ? 'address_add_alert' : 'address_edit_alert';
    askFirst({
      title: translate(`${texts}_title`),
      message: translate(`${texts}_description`),
      text: translate('charge_accept'),
      onPress: save,
    });
  }

  function completeForm() {
    setSubmitted(true);
    if (!isValid) {
      return;
    }
    if (isSignup) {
      dispatch(confirmedAddress({addressType}));
    } else {
      handleAddOrEditAddress();
    }
  }

  return (
    <SafeScreen isLocked={isBusy}>
      {isSignup && <SignupFlowHeaderDivider screenName="AddressCompletion" />}
      <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <ScreenTitle>{translate(TITLES[addressType])}</ScreenTitle>
        {!isSignup && (
          <AddressField label="address_addressing_name" name="addressedTo" submitted={submitted} />
        )}
        <AddressField label="address_street" name="street" submitted={submitted} />
        <View style={styles.row}>
          <View style={styles.column}>
            <AddressField label="address_building" name="buildingNumber" submitted={submitted} />
          </View>
          <View style={styles.column}>
            <AddressField isOptional label="address_interior" name="interiorNumber" />
          </View>
        </View>
        <AddressField label="address_colony" name="colony" submitted={submitted} />
        <AddressField label="address_city" name="city" submitted={submitted} />
        <View style={[styles.row, styles.wrapping]}>
          <View style={styles.postalCode}>
            <AddressField label="address_postal_code" name="postalCode" submitted={submitted} />
          </View>
          <View style={styles.state}>
            <ItemPickerV2
              error={submitted ? getFieldError(record.state) : null}
              inputLabel={markRequired('address_state_select')}
              items={MexicanStates}
              onValueChange={state => dispatch(setState(state))}
              placeHolder={markRequired('address_state')}
              updateSubmitted={setSubmitted}
              value={record.state ?? ''}
            />
          </View>
        </View>
        {!isSignup && (
          <>
            <AddressField
              isOptional
              label="address_delivery_instructions"
              name="deliveryInstructions"
            />
            <AddressField label="street_references" name="reference" submitted={submitted} />
          </>
        )}
        {(addressType === AddressType.MARKETPLACE ||
          addressType === AddressType.PERSONAL_DETAILS) && <DefaultAddressToggle />}
      </ScrollView>
      <ScreenFooter>
        {submitted && !isValid && (
          <ErrorLabel style={styles.error}>{translate('address_form_incomplete')}</ErrorLabel>
        )}
        <FlatButtonLarge
          disabled={isBusy}
          loading={isBusy}
          onPress={completeForm}
          text={translate('ui_continue')}
        />
      </ScreenFooter>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  form: {gap: spacing.spacingOneAndHalfx, padding: spacing.gutter},
  row: {flexDirection: 'row', gap: spacing.spacingOneAndHalfx},
  wrapping: {flexWrap: 'wrap'},
  column: {flex: 1},
  postalCode: {flexGrow: 1, flexBasis: 96 * PixelRatio.getFontScale()},
  // Wide enough for "Ciudad de México".
  state: {flexGrow: 1, flexBasis: 200 * PixelRatio.getFontScale(), maxWidth: '100%'},
  error: {marginHorizontal: 0, textAlign: 'left'},
});
