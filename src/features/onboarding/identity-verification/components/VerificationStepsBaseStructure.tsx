import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {removeErrorMessage} from '../actions';

type VerificationStepsBaseStructureProps = {
  /** How much of the verification is done, from 0 to 1. */
  progress: number;
  title: string;
  children: ReactNode;
  /** A small note above the button. */
  suffix?: string;
  buttonText?: string;
  onNext: () => void;
};

/** The layout of each step of the identity verification. */
export function VerificationStepsBaseStructure({
  progress,
  title,
  children,
  suffix,
  buttonText,
  onNext,
}: VerificationStepsBaseStructureProps) {
  const {errorMessage, isAwaitingNetworkRequest} = useSelector(({kyc}: RootState) => kyc);
  const dispatch = useDispatch();

  // Clear the error of the previous step.
  useOnOpening(() => dispatch(removeErrorMessage()));

  return (
    <ScreenWithFooter
      footer={
        <>
          {suffix && <Text style={styles.suffix}>{suffix}</Text>}
          <ExplainedButton
            error={errorMessage}
            isLoading={isAwaitingNetworkRequest}
            onPress={onNext}
            text={buttonText ?? translate(errorMessage ? 'ui_retry' : 'accept_and_continue')}
          />
        </>
      }
    >
      <ProgressBarTavu customStyle={styles.progress} progress={progress} />
      <ScreenTitle>{title}</ScreenTitle>
      {children}
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  progress: {width: '100%'},
  suffix: {...textStyles.caption, textAlign: 'center'},
});
