import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';
import {CompressedElevatedContainer} from '../components/CompressedElevatedContainer';
import {ReturnInstruction} from '../components/ReturnInstruction';
import {ReturnInstructionsExpanded} from '../components/ReturnInstructionsExpanded';

/** How to pay in a shop, and how to bring something back. */
export function InStoreEducationScreen() {
  const [isReturnExplained, setIsReturnExplained] = useState(false);
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <CompressedElevatedContainer
          firstRowSubtitle={translate('in_store_find_a_store_description')}
          firstRowTitle={translate('in_store_find_a_store')}
          headerString={translate('in_store_create_digital_card')}
          secondRowSubtitle={translate('in_store_add_money_description')}
          secondRowTitle={translate('in_store_add_money')}
          thirdRowSubtitle={translate('in_store_google_wallet_description')}
          thirdRowTitle={translate('in_store_google_wallet')}
        />
        <MultiplatformPressable
          aria-expanded={isReturnExplained}
          onPress={() => setIsReturnExplained(isExplained => !isExplained)}
        >
          {isReturnExplained ? <ReturnInstructionsExpanded /> : <ReturnInstruction />}
        </MultiplatformPressable>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  content: {
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacing2x,
    paddingTop: spacing.spacing1x,
    paddingBottom: spacing.spacing4x,
  },
});
