import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {useInterval} from '#/core/useInterval';
import {translate} from '#/localisation/i18n';
import {FriendsIllustration} from '#/svg/illustrations/FriendsIllustration';
import {spacing} from '#/theme/theme';
import {ReadingProgress} from './ReadingProgress';
import {type ContactAccessSteps, useContactAccess} from './useContactAccess';

const FIRST_PROGRESS_STEP = 2;
const LAST_PROGRESS_STEP = 35;

/**
 * Estimates the progress of reading the contacts from the time since the page was opened, because the app
 * can't measure it.
 */
function useProgress() {
  const [step, setStep] = useState(FIRST_PROGRESS_STEP);
  useInterval(true, 1000, () => setStep(last => last + 1));
  return step / LAST_PROGRESS_STEP;
}

type ContactAccessProps = ContactAccessSteps & {
  title?: string;
  description?: string;
  onDecline: () => void;
};

/** The page that requests access to the contacts, and shows the progress while they are being read. */
export function ContactAccess({
  title = translate('contact_permission_title'),
  description = translate('contact_permission_description'),
  onDecline,
  ...steps
}: ContactAccessProps) {
  const {isGranted, requestAccess} = useContactAccess(steps);
  const error = useSelector(({referral}: RootState) => referral.error);
  const progress = useProgress();

  if (isGranted && !error) {
    return (
      <ScreenWithFooter footer={null}>
        <View style={styles.page}>
          <FriendsIllustration />
          <ReadingProgress progress={progress} />
        </View>
      </ScreenWithFooter>
    );
  }
  const mainText = isGranted ? 'ui_retry' : 'contact_permission_cta';
  return (
    <ScreenWithFooter
      footer={
        <>
          {error ? (
            <View>
              <ErrorLabel>{error}</ErrorLabel>
              <Text style={[textStyles.body, styles.centered]}>
                {translate('contact_permission_error_description')}
              </Text>
            </View>
          ) : (
            isGranted === false && (
              <ErrorLabel>{translate('contact_permission_access_denied')}</ErrorLabel>
            )
          )}
          <ActionButtons
            onPress={requestAccess}
            onSecondPress={onDecline}
            secondText={translate('contact_permission_denied')}
            text={translate(mainText)}
          />
        </>
      }
    >
      <View style={styles.page}>
        <FriendsIllustration />
        <ScreenTitle style={styles.centered}>{title}</ScreenTitle>
        <Text style={[textStyles.label, styles.centered]}>{description}</Text>
      </View>
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  page: {alignItems: 'center', gap: spacing.spacing3x},
  centered: {textAlign: 'center'},
});
