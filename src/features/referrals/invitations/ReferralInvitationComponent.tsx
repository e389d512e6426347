import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {SentInvitation} from '#/api/types/referrals';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {dateFormatter} from '#/localisation/dateFormatter';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {clearErrorMessage, remindReferralAction} from '../actions';
import {ContactName} from '../contacts/ContactName';
import {FriendIcon} from './FriendIcon';

type ReferralInvitationComponentProps = {
  invitation: SentInvitation;
  /** Whether to show the button that reminds the friend. */
  showCta?: boolean;
};

/** An invited friend, and the status of the invitation. */
export function ReferralInvitationComponent({
  invitation,
  showCta = true,
}: ReferralInvitationComponentProps) {
  const {name, nextStep, phoneNumber} = invitation;
  const hasArrived = nextStep === 'COMPLETED' || nextStep === 'REJECTED';
  return (
    <ElevatedContainer customStyles={styles.card}>
      <FriendIcon invitation={invitation} />
      <ContactName contact={{title: name, phoneNumber: describeStatus(invitation)}} />
      {showCta && (phoneNumber || !hasArrived) ? <RemindButton invitation={invitation} /> : null}
    </ElevatedContainer>
  );
}

type InvitationListProps = {invitations: SentInvitation[]; showCta?: boolean};

export const InvitationList = ({invitations, showCta}: InvitationListProps) =>
  invitations.map((invitation, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two friends may have the same name
    <ReferralInvitationComponent invitation={invitation} key={index} showCta={showCta} />
  ));

/** Returns the status of an invitation. For a completed invitation, returns its date. */
function describeStatus({referredOn, statusText}: SentInvitation): string {
  if (statusText || !referredOn) {
    return statusText;
  }
  const date = dateFormatter(referredOn, 'long');
  return translate('referrals_rewards_screen.referred_on', {date});
}

/**
 * The button that reminds an invited friend. After the reminder it is disabled, because the back end no
 * longer sends the friend's phone number.
 */
function RemindButton({invitation: {name, phoneNumber}}: {invitation: SentInvitation}) {
  const isReminding = useSelector(
    ({referral}: RootState) => referral.isAwaitingRemindNetworkRequest,
  );
  const dispatch = useDispatch();

  function remind(number: string) {
    dispatch(clearErrorMessage());
    dispatch(remindReferralAction({referredPhoneNumber: {number, countryIso2: 'MX'}, name}));
    dispatch(emitAnalyticEventAction({name: 'REMIND_REFERRAL'}));
  }

  return (
    <FlatButtonSmall
      disabled={!phoneNumber || isReminding}
      onPress={() => phoneNumber && remind(phoneNumber)}
      style={styles.button}
      text={translate(phoneNumber ? 'referral_screen_remind_cta' : 'referral_screen_reminded_cta')}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    padding: spacing.spacingOneAndHalfx,
  },
  button: {minWidth: 100, marginLeft: 'auto'},
});
