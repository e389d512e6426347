import {APP_STORE_URI} from '#/api/endpoints';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, takeEvery} from '#/core/effects';
import {navigateByName} from '#/core/navigation';
import {openAddress} from '#/platform/openAddress';
import {accountLimitLaunchVerifyIdentity} from '#/session/account-limit/actions';
import {openStoreUrl} from '#/session/force-upgrade/openStoreUrl';
import {clickedServerDrivenCta} from './actions';

function* openUrl(url: string) {
  try {
    yield* call(openAddress, url);
  } catch {
    yield* put(emitAnalyticEventAction({name: 'INVALID_URL_CLICKED', params: {url}}));
  }
}

function* handleClick({payload: {payload, type}}: ReturnType<typeof clickedServerDrivenCta>) {
  switch (type) {
    case 'DOWNLOAD_UPGRADE':
      yield* call(openStoreUrl, APP_STORE_URI);
      break;
    case 'WHATSAPP_REQUEST_CARD':
    case 'WHATSAPP_SUPPORT':
      yield* call(sendWhatsAppMessageOrEmail, payload ?? undefined);
      break;
    case 'OPEN_URL':
    case 'FORCE_OPEN_URL_OUTSIDE_APP':
      if (payload) {
        yield* call(openUrl, payload);
      }
      break;
    case 'VERIFY_IDENTITY':
      yield* put(accountLimitLaunchVerifyIdentity('WITH_CONFIRMATION_SCREEN'));
      break;
    case 'REPAYMENT':
      navigateByName('Repayment');
      break;
    default:
      console.warn('Unhandled action type', type);
      yield* put(
        emitAnalyticEventAction({
          name: 'UNHANDLED_SERVER_DRIVEN_ACTION_TYPE',
          params: {type: String(type ?? '')},
        }),
      );
  }
}

export function* watchServerDrivenCtaClick() {
  yield* takeEvery(clickedServerDrivenCta, handleClick);
}
