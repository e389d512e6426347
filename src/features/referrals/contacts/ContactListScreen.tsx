import type {Action} from '@reduxjs/toolkit';
import {type ReactNode, startTransition, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {MissingPart} from '#/components/messages/MissingPart';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import type {CachedRecord} from '#/core/cachedRecords';
import {translate} from '#/localisation/i18n';
import {colors, shadows, spacing} from '#/theme/theme';
import {getDeviceContacts} from '../actions';
import {useReferralMessages} from '../useReferralMessages';
import {ContactList} from './ContactList';
import {SearchBar} from './SearchBar';
import {useContactSearch} from './useContactSearch';

const PAGE_SIZE = 50;

type ContactListScreenProps = {
  /** Renders the content about the referral programme. Returns null until its data have loaded. */
  children: (isSearching: boolean) => ReactNode;
  /** The cached record that contains the data for the children. */
  record: CachedRecord;
  /** Creates the action that fetches the record. */
  request: () => Action;
  /** The heights of the placeholders for the children, from top to bottom. */
  heights: number[];
};

/** The contacts to invite, below a search field. */
export function ContactListScreen({children, heights, record, request}: ContactListScreenProps) {
  const search = useContactSearch(PAGE_SIZE);
  const dispatch = useDispatch();
  const [isScrolled, setIsScrolled] = useState(false);
  const [hasText, setHasText] = useState(false);
  useReferralMessages();

  function load() {
    dispatch(request());
    dispatch(getDeviceContacts({firstContactsFetch: false}));
  }
  useOnOpening(load);

  function setSearch(text: string) {
    search.setSearch(text);
    startTransition(() => setHasText(text !== ''));
  }

  return (
    <View style={styles.screen}>
      <View style={[styles.search, isScrolled && styles.raised]}>
        <SearchBar autoFocus setSearch={setSearch} />
      </View>
      <ContactList
        header={
          <View style={styles.header}>
            {children(hasText) ?? <MissingPart heights={heights} onRetry={load} record={record} />}
            <RepaymentHeader title={translate('referral_contacts_title')} />
          </View>
        }
        onEndReachedThreshold={5}
        onScroll={({nativeEvent}) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        search={search}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  search: {
    zIndex: 1,
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
    backgroundColor: colors.surface,
  },
  raised: {boxShadow: shadows.small},
  header: {gap: spacing.spacing2x, padding: spacing.gutter, paddingBottom: spacing.spacing1x},
});
