import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {useLightStatusBar} from '#/components/headers/useLightStatusBar';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {readableBlue} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {useAnnouncement} from '#/platform/announcement';
import {Icon} from '#/svg/Icon';
import {colors, spacing} from '#/theme/theme';
import {setUpdatePostMarketplaceSignupPath} from '../actions';
import {DotFlashing} from '../components/DotFlashing';
import {FillingRing, VerdictRing} from '../components/VerdictRing';
import {useVerdict, VERDICT_WAIT_MS} from '../useVerdict';
import type {Verdict} from '../verdicts';

const whiteButton = {color: colors.surface, textColor: readableBlue};
const textButton = {mode: 'text', textColor: colors.surface} as const;

/** Waits for the result of an identity verification that a purchase depends on, and shows the result. */
export function MarketplaceSignupIdVerificationSuccess() {
  const {verdict, isWaitOver} = useVerdict();
  const dispatch = useDispatch();
  const shownVerdict = isWaitOver ? verdict : undefined;
  const waitingText = isWaitOver
    ? 'id_verification_pending'
    : 'id_verification_in_process_subtitle';
  const text = shownVerdict?.subtitle ?? translate(waitingText);
  useLightStatusBar();

  function goHome() {
    navigate({routeName: 'Home'});
    dispatch(setUpdatePostMarketplaceSignupPath(false));
  }

  return (
    <SafeScreen style={styles.screen}>
      <View {...useAnnouncement(text, 'change')} style={styles.message}>
        {shownVerdict ? <VerdictMessage verdict={shownVerdict} /> : <Waiting isLong={isWaitOver} />}
        <Text style={styles.text}>{text}</Text>
      </View>
      <ScreenFooter>
        {shownVerdict?.action && <FlatButton {...shownVerdict.action} {...whiteButton} />}
        <FlatButton
          onPress={goHome}
          text={shownVerdict?.exitText ?? translate('id_verification_exit_button_cta')}
          {...(shownVerdict?.action ? textButton : whiteButton)}
        />
      </ScreenFooter>
    </SafeScreen>
  );
}

function VerdictMessage({verdict: {ring, title}}: {verdict: Verdict}) {
  return (
    <>
      {ring && (
        <VerdictRing color={ring.color}>
          <Icon color={colors.surface} name={ring.icon} size={56} />
        </VerdictRing>
      )}
      <ScreenTitle style={styles.title}>{title}</ScreenTitle>
    </>
  );
}

/**
 * Shown until the verification has a result. After a long wait, flashing dots replace the ring that fills up.
 */
function Waiting({isLong}: {isLong: boolean}) {
  return (
    <>
      {isLong ? <DotFlashing /> : <FillingRing duration={VERDICT_WAIT_MS} />}
      <ScreenTitle style={styles.title}>
        {translate('id_verification_in_process_title')}
      </ScreenTitle>
    </>
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: readableBlue},
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing2x,
    padding: spacing.gutter,
    paddingBottom: 0,
  },
  title: {color: colors.surface, textAlign: 'center'},
  text: {...textStyles.label, color: colors.surface, textAlign: 'center'},
});
