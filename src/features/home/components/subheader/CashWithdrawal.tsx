import {PixelRatio, StyleSheet, Text, View} from 'react-native';
import {disabledColors, FlatButton} from '#/components/buttons/FlatButton';
import {DEFAULT_CTA_MAX_WIDTH} from '#/components/cards/ElevatedContainerWithCTA';
import {SubheaderCard} from '#/components/products/SubheaderCard';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';

type CashWithdrawalProps = {
  displayCredit: string;
  cta: () => void;
  /** The colour of the button. It is grey if nothing can be withdrawn, and a press then shows the reason. */
  ctaBackgroundColor: string;
  disabled: boolean;
  showLock: boolean;
  isIntervened: boolean;
  hasCreditBalance: boolean;
};

export function CashWithdrawal({
  displayCredit,
  cta,
  ctaBackgroundColor,
  disabled,
  showLock,
  isIntervened,
  hasCreditBalance,
}: CashWithdrawalProps) {
  return (
    <SubheaderCard icon={showLock ? 'lock' : 'cash'} panelColor="#F7F7F7">
      <View style={styles.texts}>
        <Text style={[textStyles.caption, styles.label]}>
          {translate('payment_available_spei')}
        </Text>
        <Text
          style={[
            textStyles.title,
            isIntervened && styles.grey,
            !hasCreditBalance && styles.unknown,
          ]}
        >
          {displayCredit}
        </Text>
      </View>
      <FlatButton
        color={ctaBackgroundColor}
        contentStyle={styles.button}
        disabled={disabled}
        fontWeight="bold"
        onPress={cta}
        style={styles.buttonBox}
        text={translate('payment_withdraw')}
        textColor={ctaBackgroundColor === disabledColors.fill ? disabledColors.label : undefined}
        textStyle={styles.buttonText}
      />
    </SubheaderCard>
  );
}

const styles = StyleSheet.create({
  // If the texts and the button don't fit side by side, the button wraps below the texts.
  texts: {
    flexGrow: 1,
    flexBasis: 96 * PixelRatio.getFontScale(),
    maxWidth: '100%',
    gap: spacing.spacingQuarterx,
  },
  label: {color: readableColor(customColors.tertiaryText)},
  grey: {color: readableColor(customColors.tavuGray)},
  unknown: {opacity: 0.3},
  buttonBox: {maxWidth: DEFAULT_CTA_MAX_WIDTH},
  button: {minHeight: 44},
  buttonText: {fontSize: 14},
});
