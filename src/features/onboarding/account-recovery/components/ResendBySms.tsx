import {useDispatch} from 'react-redux';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {ResendCode} from '../../entry/ResendCode';

interface ResendBySmsProps {
  /** The screen that asked for the first code, which keeps why none could be sent. */
  askingScreen: string;
  /** Asks for another code. True for a text message. */
  createCode: (smsOnly: boolean) => {type: string};
}

/** For a new phone, on which WhatsApp may still be missing. */
export function ResendBySms({askingScreen, createCode}: ResendBySmsProps) {
  const {errorMessage} = useScreenRequest(askingScreen);
  const dispatch = useDispatch();
  return (
    <ResendCode
      errorMessage={errorMessage}
      onPress={() => dispatch(createCode(true))}
      text={translate('onboarding_send_via_sms')}
    />
  );
}
