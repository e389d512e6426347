import {StyleSheet, View} from 'react-native';
import {EmptyState} from '#/components/messages/EmptyState';
import {translate} from '#/localisation/i18n';

export function NoProducts() {
  return (
    <View style={styles.view}>
      <EmptyState
        description={translate('no_products_description')}
        title={translate('no_products_title')}
      />
    </View>
  );
}

const styles = StyleSheet.create({view: {flexGrow: 1, justifyContent: 'center'}});
