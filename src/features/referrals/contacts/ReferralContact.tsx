import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {ReferralContactRecord} from '#/api/types/referrals';
import {FlatButton} from '#/components/buttons/FlatButton';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import type {ReferralRecord} from '../actions';
import {ContactName} from './ContactName';
import {NameIcon} from './NameIcon';

type ReferralContactProps = {
  contact: ReferralContactRecord;
  hasBeenReferred: boolean;
  updateReferral: (referral: ReferralRecord) => void;
};

/**
 * A contact with a button that sends an invitation. If the contact was invited before, the button opens
 * WhatsApp instead.
 */
export const ReferralContact = memo(function ReferralContact({
  contact,
  hasBeenReferred,
  updateReferral,
}: ReferralContactProps) {
  const skipSms = hasBeenReferred && contact.isEligible;
  const country = contact.phoneNumber.includes('+1') ? 'US' : 'MX';
  return (
    <View style={styles.row}>
      <NameIcon name={contact.title ?? ''} />
      <ContactName contact={contact} />
      <FlatButton
        color={skipSms ? customColors.whatsapp : undefined}
        disabled={!contact.isEligible}
        icon={skipSms ? 'chat' : undefined}
        isSmall
        onPress={() => updateReferral({...contact, skipSms, country})}
        style={styles.button}
        text={translate(
          skipSms ? 'referral_whatsapp_text' : 'referral_screen_not_invited_cta',
        ).trim()}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    paddingVertical: spacing.spacing1x,
    marginHorizontal: spacing.gutter,
  },
  button: {minWidth: 100, marginLeft: 'auto'},
});
