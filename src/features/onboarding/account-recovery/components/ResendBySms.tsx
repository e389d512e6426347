import {useDispatch} from 'react-redux';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {ResendCode} from '../../entry/ResendCode';

interface ResendBySmsProps {
  /**
   * The screen that requested the first code. If another code can't be sent, the error is stored for that
   * screen.
   */
  requestingScreen: string;
  /** Creates the action that requests another code. */
  createCode: (smsOnly: boolean) => {type: string};
}

/** Sends another code as a text message, because a new phone may not have WhatsApp yet. */
export function ResendBySms({requestingScreen, createCode}: ResendBySmsProps) {
  const {errorMessage} = useScreenRequest(requestingScreen);
  const dispatch = useDispatch();
  return (
    <ResendCode
      errorMessage={errorMessage}
      onPress={() => dispatch(createCode(true))}
      text={translate('onboarding_send_via_sms')}
    />
  );
}
