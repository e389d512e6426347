import {useEffect, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {AddressSuggestion} from '#/api/types/address';
import {TextButton} from '#/components/buttons/TextButton';
import {Input} from '#/components/fields/Input';
import {SignupFlowHeaderDivider} from '#/components/headers/SignupFlowHeaderDivider';
import {EmptyState} from '#/components/messages/EmptyState';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {randomUuid} from '#/platform/randomUuid';
import {spacing} from '#/theme/theme';
import {getGoogleAddress, getSuggestedAddresses, setAddress} from '../actions';
import {AddressEntry, ROW_HEIGHT} from '../components/AddressEntry';
import {type AddressFormParams, AddressType} from '../entry/addressTypes';
import {isEmpty} from '../fieldChecks';
import {getAddressState} from '../selectors';

const TYPING_PAUSE_MS = 600;

const TITLES: Record<AddressType, TranslationKey> = {
  [AddressType.MARKETPLACE]: 'marketplace_address_entry_title',
  [AddressType.SIGNUP]: 'signup_enter_address',
  [AddressType.USE_EVERYWHERE]: 'vip_physical_card_address_entry_title',
  [AddressType.PERSONAL_DETAILS]: 'personal_details_address_entry_title',
};

export function AddressEntryScreen({route}: {route: {params: AddressFormParams}}) {
  const {addressType, addressAction} = route.params;
  const {address, isLoading, isSearching, suggestedAddresses, suggestionsError} =
    useSelector(getAddressState);
  const [input, setInput] = useState('');
  /**
   * The id by which the back end groups the requests of one search, from the first letter to the selected
   * place.
   */
  const [session, setSession] = useState(randomUuid);
  const [chosenPlaceId, setChosenPlaceId] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const dispatch = useDispatch();

  useEffect(() => {
    if (isTyping) {
      const pause = setTimeout(() => {
        setIsTyping(false);
        dispatch(getSuggestedAddresses({input, session}));
      }, TYPING_PAUSE_MS);
      return () => clearTimeout(pause);
    }
  }, [dispatch, input, isTyping, session]);

  function queryAddresses(text: string) {
    setInput(text);
    setIsTyping(true);
  }

  function selectAddress({mainText, placeId}: AddressSuggestion) {
    setInput(mainText);
    setIsTyping(false);
    setChosenPlaceId(placeId);
    dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_ADDRESS_SUBMIT'}));
    dispatch(getGoogleAddress({placeId, addressType, addressAction, session}));
    setSession(randomUuid());
    Keyboard.dismiss();
  }

  function enterManually() {
    // Keep an address that the user has typed before, unless it is saved.
    if (!address?.street || address.uuid || address.placeId) {
      dispatch(setAddress({street: input.trim()}));
    }
    navigate({routeName: 'AddressCompletion', params: {addressType, addressAction}});
  }

  const isBusy = isTyping || isSearching || isLoading;

  function renderResult() {
    if (suggestionsError && !isBusy) {
      return (
        <ErrorScreen
          canRetry
          errorMessage={suggestionsError}
          onRetry={() => dispatch(getSuggestedAddresses({input, session}))}
        />
      );
    }
    if (suggestedAddresses.length > 0) {
      return suggestedAddresses.map(suggestion => (
        <AddressEntry
          isLoading={isLoading && suggestion.placeId === chosenPlaceId}
          key={suggestion.placeId}
          onPress={() => selectAddress(suggestion)}
          suggestion={suggestion}
        />
      ));
    }
    if (isEmpty(input)) {
      return null;
    }
    return isBusy ? (
      <PlaceholderRows heights={[ROW_HEIGHT, ROW_HEIGHT, ROW_HEIGHT]} />
    ) : (
      <EmptyState
        description={translate('address_search_not_found_description')}
        title={translate('address_search_not_found')}
      />
    );
  }

  return (
    <SafeScreen>
      {addressType === AddressType.SIGNUP && <SignupFlowHeaderDivider screenName="AddressEntry" />}
      <View style={styles.search}>
        <ScreenTitle>{translate(TITLES[addressType])}</ScreenTitle>
        <Input
          autoFocus
          onChangeText={queryAddresses}
          placeholder={translate('address_search_hint')}
          v2
          value={input}
        />
      </View>
      <ScrollView contentContainerStyle={styles.result} keyboardShouldPersistTaps="handled">
        {renderResult()}
        {!isBusy && !isEmpty(input) && (
          <TextButton onPress={enterManually} text={translate('address_write')} />
        )}
      </ScrollView>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  search: {gap: spacing.spacing2x, padding: spacing.gutter},
  result: {paddingHorizontal: spacing.gutter, paddingBottom: spacing.spacing2x},
});
