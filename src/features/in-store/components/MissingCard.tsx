import {StyleSheet, Text} from 'react-native';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {textStyles} from '#/components/text/textStyles';
import {
  describeMissingCard,
  type SignedPurchase,
} from '#/credit/pending-operations/signedPurchases';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

/** Explains that a purchase's loan is signed, but the card that pays for the purchase is missing. */
export const MissingCard = ({purchase}: {purchase: SignedPurchase}) => (
  <ElevatedContainer customStyles={styles.card}>
    <RepaymentHeader customStyle={textStyles.heading} title={translate('missing_card_title')} />
    <Text style={textStyles.label}>{describeMissingCard(purchase)}</Text>
  </ElevatedContainer>
);

const styles = StyleSheet.create({card: {gap: spacing.spacingHalfx}});
