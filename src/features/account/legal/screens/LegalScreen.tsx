import {StyleSheet, Text, View} from 'react-native';
import {MenuItem} from '#/components/account/MenuItem';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {deviceInformation} from '#/platform/deviceInformation';
import {spacing} from '#/theme/theme';

export function LegalScreen() {
  const version = translate('legal_version_with_flavor', {
    0: deviceInformation.getBuildNumber(),
    1: deviceInformation.getVersion(),
    2: deviceInformation.getNativeBuildVersion(),
  });
  return (
    <SafeScreen style={styles.screen}>
      <View>
        <MenuItem
          hideCaret
          icon="document"
          onPress={() => navigate({routeName: 'TermsAndCondition'})}
          text={translate('legal_terms_and_conditions')}
        />
        <MenuItem
          hideCaret
          icon="box"
          onPress={() => navigate({routeName: 'Licenses'})}
          text={translate('legal_software_licenses')}
        />
        <MenuItem
          hideCaret
          hideDivider
          icon="shield"
          onPress={() => navigate({routeName: 'PrivacyPolicy'})}
          text={translate('legal_privacy_policy')}
        />
      </View>
      <Text style={styles.version}>{version}</Text>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  screen: {
    justifyContent: 'space-between',
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
  },
  version: {...textStyles.caption, textAlign: 'center'},
});
