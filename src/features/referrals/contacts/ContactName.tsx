import {PixelRatio, StyleSheet, Text, View} from 'react-native';
import type {ReferralContactRecord} from '#/api/types/referrals';
import {textStyles} from '#/components/text/textStyles';

type NamedContact = Pick<ReferralContactRecord, 'title' | 'phoneNumber'> &
  Partial<Pick<ReferralContactRecord, 'label' | 'phoneNumberLabel'>>;

/** The contact's name, with the phone number or other details below it. */
export function ContactName({contact}: {contact: NamedContact}) {
  const {label, phoneNumber, phoneNumberLabel, title} = contact;
  const name = title?.trim() || label;
  return (
    <View style={styles.lines}>
      {name ? (
        <Text numberOfLines={2} style={textStyles.bold}>
          {name}
        </Text>
      ) : null}
      <Text style={textStyles.caption}>
        {phoneNumberLabel ? `${phoneNumber} (${phoneNumberLabel})` : phoneNumber}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // If the text leaves too little space for the button beside it, the button wraps below the text.
  lines: {flexGrow: 1, flexBasis: 60 * PixelRatio.getFontScale(), maxWidth: '100%'},
});
