import {useIsFocused} from '@react-navigation/native';
import {type ReactNode, useEffect} from 'react';
import {StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {removeErrorMessage} from '../actions';
import {openNextStep, type StepValues} from '../steps';

type VerificationStepsBaseStructureProps = {
  title: string;
  children: ReactNode;
  /** A small note above the button. */
  suffix?: string;
  buttonText?: string;
  onNext: () => void;
  /** Where the screen stands. One whose step is complete is passed over. */
  screenDetails: StepValues;
};

/** The frame of each step of the verification. */
export function VerificationStepsBaseStructure({
  title,
  children,
  suffix,
  buttonText = translate('accept_and_continue'),
  onNext,
  screenDetails: {curProgress, curStep, nextStep},
}: VerificationStepsBaseStructureProps) {
  const {errorMessage, isAwaitingNetworkRequest} = useSelector(({kyc}: RootState) => kyc);
  const dispatch = useDispatch();
  const mustPassOver = useIsFocused() && curStep?.isComplete;

  // What went wrong with another step is of no interest here.
  useEffect(() => {
    dispatch(removeErrorMessage());
  }, [dispatch]);

  useEffect(() => {
    if (mustPassOver) {
      openNextStep(nextStep);
    }
  }, [mustPassOver, nextStep]);

  return (
    <ScreenWithFooter
      footer={
        <>
          {suffix && <Text style={styles.suffix}>{suffix}</Text>}
          <ExplainedButton
            error={errorMessage}
            isLoading={isAwaitingNetworkRequest}
            onPress={onNext}
            text={errorMessage ? translate('ui_retry') : buttonText}
          />
        </>
      }
    >
      <ProgressBarTavu customStyle={styles.progress} progress={curProgress} />
      <ScreenTitle>{title}</ScreenTitle>
      {children}
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  progress: {width: '100%'},
  suffix: {...textStyles.caption, textAlign: 'center'},
});
