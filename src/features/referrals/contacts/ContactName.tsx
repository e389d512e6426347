import {StyleSheet, Text, View} from 'react-native';
import type {ReferralContactRecord} from '#/api/types/referrals';
import {textStyles} from '#/components/text/textStyles';

type NamedContact = Pick<ReferralContactRecord, 'title' | 'phoneNumber'> &
  Partial<Pick<ReferralContactRecord, 'label' | 'phoneNumberLabel'>>;

/** Who it is, and under it the number, or what else there is to say of the person. */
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

const styles = StyleSheet.create({lines: {flex: 1}});
