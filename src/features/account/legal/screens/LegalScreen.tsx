import {StyleSheet, Text, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {MenuItem} from '#/components/account/MenuItem';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {deviceInformation} from '#/platform/deviceInformation';
import {colors, spacing} from '#/theme/theme';

export function LegalScreen() {
  const version = translate('legal_version_with_flavor', {
    0: deviceInformation.getBuildNumber(),
    1: deviceInformation.getVersion(),
    2: deviceInformation.getNativeBuildVersion(),
  });
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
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
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
    backgroundColor: colors.background,
  },
  version: {...textStyles.caption, textAlign: 'center'},
});
