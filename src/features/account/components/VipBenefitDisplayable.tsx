import {StyleSheet, Text} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {GridItem} from '#/components/cards/GridItem';
import {TavuLinearGreadient} from '#/components/headers/TavuLinearGreadient';
import {textStyles} from '#/components/text/textStyles';
import {analytics} from '#/platform/analytics';
import {type AppTheme, spacing} from '#/theme/theme';
import {getVipBenefitLogo} from './getVipBenefitLogo';

type VipBenefitDisplayableProps = {
  benefit: {type: string; description: string};
  theme: AppTheme;
};

export function VipBenefitDisplayable({benefit, theme}: VipBenefitDisplayableProps) {
  return (
    <GridItem splits="50%">
      <MultiplatformPressable
        activeOpacity={1}
        displayAndroidAsIOS
        onPress={() => analytics.logEvent('vip_benefit_click', {type: benefit.type})}
      >
        <TavuLinearGreadient style={styles.tile} theme={theme}>
          {getVipBenefitLogo(benefit.type)}
        </TavuLinearGreadient>
        <Text numberOfLines={3} style={[textStyles.caption, styles.description]}>
          {benefit.description}
        </Text>
      </MultiplatformPressable>
    </GridItem>
  );
}

const styles = StyleSheet.create({
  tile: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.spacing1x,
  },
  description: {minHeight: spacing.spacing6x, marginTop: spacing.spacing1x},
});
