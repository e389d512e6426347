import {StyleSheet, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

type SectionTitleWithCTAProps = {
  title: string;
  /** Opens the full list. The section only shows its first items. */
  cta?: () => void;
};

export const SectionTitleWithCTA = ({title, cta}: SectionTitleWithCTAProps) => (
  <View style={styles.row}>
    <RepaymentHeader customStyle={styles.title} title={title} />
    {cta && (
      <TextButton
        contentStyle={styles.link}
        isSmall
        onPress={cta}
        text={translate('use_everywhere_see_all')}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  title: {flex: 1},
  link: {paddingHorizontal: 0},
});
