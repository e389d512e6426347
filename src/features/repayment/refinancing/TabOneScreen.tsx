import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {RefinancingPlan} from '#/api/types/loans';
import {CenteredHeader} from '#/components/headers/CenteredHeader';
import {NavigationBack} from '#/components/headers/NavigationBack';
import {useLightStatusBar} from '#/components/headers/useLightStatusBar';
import {Spinner} from '#/components/messages/Spinner';
import {NothingToContinue} from '#/components/screens/laterStep';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {navigateBack} from '#/core/navigation';
import {getProfileName} from '#/features/addresses/selectors';
import {translate} from '#/localisation/i18n';
import {DocumentIllustration} from '#/svg/illustrations/DocumentIllustration';
import {colors, spacing} from '#/theme/theme';
import {fetchFingerPrintConfirmRefinancingLoan} from './actions';
import {FinalScreen} from './FinalScreen';
import {HoldButton} from './HoldButton';
import {getLoanRefinancing} from './selectors';

/**
 * Lets the user confirm the refinancing plan by holding a button. If the request fails, they can hold it
 * again.
 */
export function TabOneScreen() {
  const {
    createRefinanceLoanResponse: plan,
    confirmRefinanceLoanResponse,
    isLoading,
  } = useSelector(getLoanRefinancing);
  const [hasConfirmed, setHasConfirmed] = useState(false);
  const isDone = hasConfirmed && Boolean(confirmRefinanceLoanResponse);
  const dispatch = useDispatch();
  useLightStatusBar(isLoading || isDone);
  if (!plan) {
    return <NothingToContinue />;
  }
  const {loanUuid, schedule} = plan.loanPreview;

  function confirm() {
    setHasConfirmed(true);
    dispatch(fetchFingerPrintConfirmRefinancingLoan({loanUuid}));
  }

  if (isDone) {
    return <FinalScreen firstDueAt={schedule[0]?.label} />;
  }
  return isLoading ? (
    <View style={styles.waiting}>
      <Spinner color={colors.surface} size="large" />
    </View>
  ) : (
    <Commitment onConfirm={confirm} plan={plan} />
  );
}

type CommitmentProps = {plan: RefinancingPlan; onConfirm: () => void};

function Commitment({plan, onConfirm}: CommitmentProps) {
  const userName = useSelector(getProfileName);
  return (
    <SafeScreen style={styles.screen}>
      <CenteredHeader
        childrenLeft={<NavigationBack onPress={navigateBack} />}
        text={translate('debt_refinancing_fingerprint_header')}
      />
      <ScrollView contentContainerStyle={styles.letter} style={styles.letterArea}>
        <DocumentIllustration height={120} width={150} />
        <Text aria-level={2} role="heading" style={[textStyles.title, styles.centered]}>
          {translate('debt_refinancing_fingerprint_title', {userName})}
        </Text>
        <Text style={[textStyles.body, styles.centered]}>
          {translate('debt_refinancing_fingerprint_body', {amtDue: plan.totalLoanAmount})}
        </Text>
      </ScrollView>
      <HoldButton onConfirm={onConfirm} />
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  waiting: {flex: 1, justifyContent: 'center', backgroundColor: readableBlue},
  // Clips the button, which grows larger than the screen while it is held.
  screen: {overflow: 'hidden'},
  letterArea: {flex: 1},
  letter: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing2x,
    padding: spacing.gutter,
  },
  centered: {textAlign: 'center'},
});
