import {useFocusEffect} from '@react-navigation/native';
import {type ReactNode, useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {EmptyState} from '#/components/messages/EmptyState';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {colors} from '#/theme/theme';
import {getAccountDetails, getUserStatusDetails} from '../actions';
import {getErrorMessageOf} from '../selectors';

const requests = {details: getAccountDetails, statusDetails: getUserStatusDetails};

const PART_HEIGHTS = [96, 144, 56, 56, 56];

type AccountPartProps<Part> = {
  /** The record that holds the part. */
  record: keyof typeof requests;
  part: Part | null | undefined;
  children: (part: Part) => ReactNode;
};

/** A screen for one part of an account record. A link may open it before the record is there. */
export function AccountPart<Part>({record, part, children}: AccountPartProps<Part>) {
  const isMissing = useSelector(({account}: RootState) => !account[record]);
  const failure = useSelector(getErrorMessageOf(record));
  const dispatch = useDispatch();
  const fetchRecord = useCallback(() => dispatch(requests[record]()), [dispatch, record]);
  useFocusEffect(
    useCallback(() => {
      if (isMissing) {
        fetchRecord();
      }
    }, [fetchRecord, isMissing]),
  );

  if (part) {
    return children(part);
  }
  if (isMissing) {
    return failure ? (
      <ErrorScreen canRetry errorMessage={failure} onRetry={fetchRecord} />
    ) : (
      <PlaceholderScreen heights={PART_HEIGHTS} />
    );
  }
  return (
    <View style={styles.screen}>
      <EmptyState
        actionText={translate('account_title')}
        onAction={() => navigate({routeName: 'Account'})}
        title={translate('account_part_none')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
