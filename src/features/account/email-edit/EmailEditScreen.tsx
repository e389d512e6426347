import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {TextButton} from '#/components/buttons/TextButton';
import {FormField} from '#/components/fields/FormField';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {useCurrentPersonalInfo} from '../personal-info/useCurrentPersonalInfo';
import {sendVerificationEmailAction, submitEmailAction, updateEditedEmailAction} from './actions';

export function EmailEditScreen() {
  const {editedEmail, email, emailVerified, errorMessage, isAwaitingNetworkRequest} = useSelector(
    ({emailEdit}: RootState) => emailEdit,
  );
  const dispatch = useDispatch();
  const submit = () => dispatch(submitEmailAction());
  useCurrentPersonalInfo();

  // Fill in the account's e-mail address, even if the user typed another one on an earlier visit.
  useOnOpening(() => dispatch(updateEditedEmailAction(email)));

  return (
    <ScreenWithFooter
      footer={
        <ActionButtons
          loading={isAwaitingNetworkRequest}
          onPress={submit}
          text={translate('ui_done')}
        />
      }
      isLocked={isAwaitingNetworkRequest}
    >
      <FormField
        autoCapitalize="none"
        autoComplete="email"
        autoFocus
        error={errorMessage}
        isSubmitted
        keyboardType="email-address"
        label={translate('ui_email')}
        onChangeText={text => dispatch(updateEditedEmailAction(text.trim()))}
        onSubmitEditing={submit}
        value={editedEmail}
      />
      {!emailVerified && (
        <TextButton
          contentStyle={styles.button}
          onPress={() => dispatch(sendVerificationEmailAction())}
          text={translate('email_resend_verification_email')}
        />
      )}
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({button: {alignItems: 'flex-start', paddingHorizontal: 0}});
