import {StyleSheet, Text, View} from 'react-native';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

/** Shows that the contacts are being read, which takes a while. `progress` goes from 0 to 1. */
export function ReadingProgress({progress}: {progress: number}) {
  const description = translate('contact_access_screen_loading_description');
  return (
    <View style={styles.progress}>
      <ProgressBarTavu accessibilityLabel={description} progress={progress} />
      <Text style={[textStyles.label, styles.centered]}>{description}</Text>
      <Text style={[textStyles.body, styles.centered]}>
        {translate('contact_access_screen_loading_description_extra')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  progress: {alignSelf: 'stretch', gap: spacing.spacing1x},
  centered: {textAlign: 'center'},
});
