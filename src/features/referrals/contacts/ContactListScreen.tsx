import type {Action} from '@reduxjs/toolkit';
import {type ReactNode, startTransition, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {translate} from '#/localisation/i18n';
import {colors, shadows, spacing} from '#/theme/theme';
import {useReferralMessages} from '../useReferralMessages';
import {ContactList} from './ContactList';
import {MissingPart} from './MissingPart';
import {SearchBar} from './SearchBar';
import {useContactSearch} from './useContactSearch';
import {useReferralRequests} from './useReferralRequests';

const PAGE_SIZE = 50;

type ContactListScreenProps = {
  /** What the programme offers. Hidden while searching, to make room for the contacts. */
  children: ReactNode;
  /** Fetch what the children show. */
  requests: (() => Action)[];
  /** How high the children are, in the order in which they stand. */
  heights: number[];
};

/** Contacts to invite, under a field that searches them. */
export function ContactListScreen({children, heights, requests}: ContactListScreenProps) {
  const search = useContactSearch(PAGE_SIZE);
  const requested = useReferralRequests(requests);
  const [isScrolled, setIsScrolled] = useState(false);
  const [hasWords, setHasWords] = useState(false);
  useReferralMessages();

  function setSearch(words: string) {
    search.setSearch(words);
    startTransition(() => setHasWords(words !== ''));
  }

  return (
    <View style={styles.screen}>
      <View style={[styles.search, isScrolled && styles.raised]}>
        <SearchBar autoFocus setSearch={setSearch} />
      </View>
      <ContactList
        header={
          <View style={styles.header}>
            {!hasWords &&
              !search.isSearching &&
              (children ?? <MissingPart {...requested} heights={heights} />)}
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
