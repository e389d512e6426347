import {StyleSheet, Text, View} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {customColors, spacing} from '#/theme/theme';
import {UseEverywhereCardDisplay} from '../card/UseEverywhereCardDisplay';
import {EverywhereExplainerContainer} from './EverywhereExplainerContainer';

type CreateUseEverywhereCardComponentProps = {isLoading: boolean; getCard: () => void};

/** The advantages of the card, and a button to get it. */
export const CreateUseEverywhereCardComponent = ({
  isLoading,
  getCard,
}: CreateUseEverywhereCardComponentProps) => (
  <ScreenWithFooter
    footer={
      <ActionButtons
        disabled={isLoading}
        loading={isLoading}
        onPress={getCard}
        text={translate('use_everywhere_get_card')}
      />
    }
  >
    <UseEverywhereCardDisplay type="virtual" />
    <View style={styles.intro}>
      <ScreenTitle>{translate('use_everywhere_explainer_intro_title')}</ScreenTitle>
      <Text style={textStyles.label}>
        {translate('use_everywhere_explainer_intro_description')}
      </Text>
    </View>
    {devicePlatformIs('android') && (
      <EverywhereExplainerContainer
        backgroundColor={customColors.pink}
        description={translate('use_everywhere_explainer_wallet_description')}
        icon="contactless"
        title={translate('use_everywhere_explainer_wallet_title')}
      />
    )}
    <EverywhereExplainerContainer
      backgroundColor="#59C0FE"
      description={translate('use_everywhere_explainer_tavu_description')}
      icon="mobile"
      title={translate('use_everywhere_explainer_tavu_title')}
    />
    <EverywhereExplainerContainer
      backgroundColor={customColors.citron}
      description={translate('use_everywhere_explainer_today_description')}
      icon="bolt"
      title={translate('use_everywhere_explainer_today_title')}
    />
  </ScreenWithFooter>
);

const styles = StyleSheet.create({intro: {gap: spacing.spacing1x}});
