import {type ReactElement, type Ref, useCallback, useMemo} from 'react';
import {type FlatList, type FlatListProps, Keyboard, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {ReferralContactRecord} from '#/api/types/referrals';
import {TextButton} from '#/components/buttons/TextButton';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {LongList} from '#/components/lists/LongList';
import {LoadingOverlay} from '#/components/messages/LoadingOverlay';
import {Spinner} from '#/components/messages/Spinner';
import {SafeScreen} from '#/components/screens/SafeScreen';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {addReferral, clearErrorMessage, type ReferralRecord} from '../actions';
import {ContactItemsNotFound} from './ContactItemsNotFound';
import {NoContacts} from './NoContacts';
import {ReferralContact} from './ReferralContact';
import type {ContactSearch} from './useContactSearch';
import {usePickMore} from './usePickMore';

type ContactListProps = Pick<
  FlatListProps<ReferralContactRecord>,
  'contentContainerStyle' | 'onEndReachedThreshold' | 'onScroll'
> & {
  search: ContactSearch;
  /** The content above the contacts, which scrolls with them. */
  header: ReactElement;
  ref?: Ref<FlatList>;
};

/** The user's contacts, each with a button that invites them. */
export function ContactList({search, header, ...list}: ContactListProps) {
  const referrals = useSelector(({referral}: RootState) => referral.referrals);
  const isInviting = useSelector(
    ({referral}: RootState) => referral.isAwaitingRemindNetworkRequest,
  );
  const dispatch = useDispatch();
  const updateReferral = useCallback(
    (referral: ReferralRecord) => {
      dispatch(clearErrorMessage());
      dispatch(addReferral(referral));
    },
    [dispatch],
  );
  const invitedNumbers = useMemo(
    () => new Set(referrals.map(({phoneNumber}) => phoneNumber)),
    [referrals],
  );
  const renderContact = useCallback(
    ({item}: {item: ReferralContactRecord}) => (
      <ReferralContact
        contact={item}
        hasBeenReferred={item.wasReferred || invitedNumbers.has(item.phoneNumber)}
        updateReferral={updateReferral}
      />
    ),
    [invitedNumbers, updateReferral],
  );
  return (
    <SafeScreen>
      <LoadingOverlay isShown={isInviting}>
        {/* Without a `keyExtractor`, the list reuses its rows for search results, which is faster. */}
        <LongList
          {...list}
          data={search.shown}
          initialNumToRender={10}
          ItemSeparatorComponent={Divider}
          keyboardShouldPersistTaps="handled"
          maxToRenderPerBatch={8}
          ListFooterComponent={<ListEnd {...search} />}
          ListHeaderComponent={header}
          onEndReached={search.showMore}
          onScrollBeginDrag={Keyboard.dismiss}
          renderItem={renderContact}
          windowSize={3}
        />
      </LoadingOverlay>
    </SafeScreen>
  );
}

function ListEnd({isPageFull, isSearching, textWithoutResults, shown}: ContactSearch) {
  const isLoading = useSelector(({referral}: RootState) => referral.isAwaitingNetworkRequest);
  const pickMore = usePickMore();
  if (isSearching) {
    return textWithoutResults ? <ContactItemsNotFound searchQuery={textWithoutResults} /> : null;
  }
  if (isLoading) {
    return isPageFull ? null : <Spinner size="large" style={styles.spinner} />;
  }
  if (shown.length === 0) {
    return <NoContacts pickMore={pickMore} />;
  }
  return pickMore ? (
    <TextButton onPress={pickMore} text={translate('contact_pick_another')} />
  ) : null;
}

const Divider = () => (
  <View style={styles.divider}>
    <TavuDivider />
  </View>
);

const styles = StyleSheet.create({
  divider: {marginHorizontal: spacing.gutter},
  spinner: {padding: spacing.spacing2x},
});
