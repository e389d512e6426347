import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {readableBlue} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {hardwareBackButton} from '#/platform/hardwareBackButton';
import {colors, spacing} from '#/theme/theme';
import {openSuccess} from './openSuccess';

const continueToSuccess = () => {
  openSuccess();
  return true;
};

/**
 * Thanks the user for confirming the plan. The back button opens the success screen, because the user can't
 * return to a confirmed plan.
 */
export function FinalScreen({firstDueAt}: {firstDueAt?: string}) {
  useEffect(() => hardwareBackButton.subscribe(continueToSuccess), []);
  return (
    <SafeScreen style={styles.screen}>
      <View style={styles.thanks}>
        <ScreenTitle style={styles.title}>
          {translate('debt_refinancing_success_first')}
        </ScreenTitle>
        {firstDueAt && (
          <Text style={styles.text}>
            {translate('debt_refinancing_success_second', {firstDueAt})}
          </Text>
        )}
      </View>
      <ScreenFooter>
        <FlatButtonLarge
          color={colors.surface}
          onPress={openSuccess}
          text={translate('charge_accept')}
          textColor={readableBlue}
        />
      </ScreenFooter>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: readableBlue},
  thanks: {flex: 1, justifyContent: 'center', gap: spacing.spacing2x, padding: spacing.gutter},
  title: {...textStyles.figure, color: colors.surface, textAlign: 'center'},
  text: {...textStyles.label, color: colors.surface, textAlign: 'center'},
});
