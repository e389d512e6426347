import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {LongList} from '#/components/lists/LongList';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';
import {getAllLicenses} from '../getAllLicenses';

/** The open-source packages in the app. */
export function LicensesScreen() {
  const [licenses] = useState(getAllLicenses);
  return (
    <LongList
      contentContainerStyle={styles.list}
      data={licenses}
      ItemSeparatorComponent={TavuDivider}
      keyExtractor={({licenseUrl, name}) => licenseUrl + name}
      renderItem={({item: {name, licenses, licenseUrl}}) => (
        <View style={styles.row}>
          <Text style={textStyles.title}>{name}</Text>
          <Text style={textStyles.body}>{licenses}</Text>
          <Text style={textStyles.body}>{licenseUrl}</Text>
        </View>
      )}
      // Lets the arrow keys scroll this screen, because no other element on it takes the focus.
      tabIndex={0}
    />
  );
}

const styles = StyleSheet.create({
  list: {paddingHorizontal: spacing.gutter},
  row: {gap: spacing.spacingHalfx, paddingVertical: spacing.spacingOneAndHalfx},
});
