import {ScrollView, StyleSheet, Text} from 'react-native';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {ToggleableReturnInstruction} from '../components/ToggleableReturnInstruction';

/** Explains what a one-time card is. */
export function VirtualCardsEducationScreen() {
  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <Topic
          paragraphs={[translate('vc_education_p1')]}
          title={translate('vc_education_title')}
        />
        <Topic
          paragraphs={[translate('vc_education_p2'), translate('vc_education_p3')]}
          title={translate('vc_education_t1')}
        />
        <Topic paragraphs={[translate('vc_education_p4')]} title={translate('vc_education_t2')} />
        <ToggleableReturnInstruction />
      </ScrollView>
    </SafeScreen>
  );
}

const Topic = ({title, paragraphs}: {title: string; paragraphs: string[]}) => (
  <CheckoutStepContainer customStyle={styles.topic}>
    <RepaymentHeader customStyle={{color: readableBlue}} title={title} />
    {paragraphs.map(paragraph => (
      <Text key={paragraph} style={textStyles.label}>
        {paragraph}
      </Text>
    ))}
  </CheckoutStepContainer>
);

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing2x,
    padding: spacing.gutter,
    paddingBottom: spacing.spacing4x,
  },
  topic: {gap: spacing.spacing1x},
});
