import {ScrollView, StyleSheet, View} from 'react-native';
import {CompressedElevatedContainer} from '#/components/cards/CompressedElevatedContainer';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {translate} from '#/localisation/i18n';
import {TapToPayIllustration} from '#/svg/illustrations/TapToPayIllustration';
import {spacing} from '#/theme/theme';

/** Explains how to pay with a card in the phone's wallet. */
export function PreAuthInstructionsScreen() {
  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <CompressedElevatedContainer
          firstRowSubtitle={translate('pre_auth_education_first_row_subtitle')}
          firstRowTitle={translate('pre_auth_education_first_row_title')}
          headerString={translate('pre_auth_instructions_header')}
          secondRowSubtitle={translate('pre_auth_education_second_row_subtitle')}
          secondRowTitle={translate('pre_auth_education_second_row_title')}
          thirdRowSubtitle={translate('pre_auth_education_third_row_subtitle')}
          thirdRowTitle={translate('pre_auth_education_third_row_title')}
        />
        <View style={styles.drawing}>
          <TapToPayIllustration height={208} width={260} />
        </View>
      </ScrollView>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing5x,
    padding: spacing.gutter,
    paddingBottom: spacing.spacing4x,
  },
  drawing: {alignItems: 'center'},
});
