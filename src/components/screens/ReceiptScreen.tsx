import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {spacing} from '#/theme/theme';

export type ReceiptDetail = {label: string; value?: string};

export type ReceiptScreenProps = {
  drawing?: ReactNode;
  title: string;
  message?: string;
  detailsTitle?: string;
  details?: ReceiptDetail[];
  /** Whether the title is above the drawing. */
  isTitleFirst?: boolean;
  /** An element below the details. */
  children?: ReactNode;
  buttonText: string;
  onButtonPress: () => void;
};

/** Confirms that a payment, a loan or a similar operation has succeeded, and shows its details. */
export function ReceiptScreen({
  drawing = <ConfirmationIllustration />,
  title,
  message,
  detailsTitle = '',
  details = [],
  isTitleFirst = false,
  children,
  buttonText,
  onButtonPress,
}: ReceiptScreenProps) {
  return (
    <ScreenWithFooter
      // This button appears where the previous screen had its confirm button. `isGuarded` stops a double tap
      // there from closing the receipt unread.
      footer={<FlatButtonLarge isGuarded onPress={onButtonPress} text={buttonText} />}
    >
      <View style={styles.thanks}>
        {!isTitleFirst && drawing}
        <ScreenTitle style={styles.centered}>{title}</ScreenTitle>
        {isTitleFirst && drawing}
        {message && <Text style={[textStyles.label, styles.centered]}>{message}</Text>}
      </View>
      {details.length > 0 && (
        <ElevatedContainer customStyles={styles.details}>
          <RepaymentHeader title={detailsTitle} />
          {details.map(({label, value}) => (
            <View key={label} style={styles.row}>
              <Text style={textStyles.body}>{label}</Text>
              <Text style={[textStyles.bold, styles.value]}>{value}</Text>
            </View>
          ))}
        </ElevatedContainer>
      )}
      {children}
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  thanks: {alignItems: 'center', gap: spacing.spacing3x},
  centered: {textAlign: 'center'},
  details: {gap: spacing.spacingOneAndHalfx},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    columnGap: spacing.spacing2x,
  },
  value: {flexShrink: 1, marginLeft: 'auto', textAlign: 'right'},
});
