import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {GrayBackgroundContainerWithTitle} from '#/components/cards/GrayBackgroundContainerWithTitle';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/** The PIN of the physical card, with a button to change it. */
export const CardPinContainer = ({children}: {children: ReactNode}) => (
  <GrayBackgroundContainerWithTitle title={translate('use_everywhere_pin_number')}>
    <View style={styles.row}>
      {children}
      <FlatButtonSmall
        contentStyle={styles.link}
        mode="text"
        onPress={() => navigate({routeName: 'UseEverywherePinUpdate'})}
        text={translate('use_everywhere_update_pin_cta')}
      />
    </View>
  </GrayBackgroundContainerWithTitle>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  link: {paddingHorizontal: 0},
});
