import type {AppThemeResponse} from '../../src/api/types/account';
import {describeProjections} from '../account/projections';
import {themes} from '../account/themes';
import {accountOf} from '../ledger/ledger';
import {type Call, get, put, refuse} from '../operation';
import {payloadOf} from './session';

function changeTheme({user, body}: Call): AppThemeResponse {
  const theme =
    themes.find(({uuid}) => uuid === body.uuid) ??
    refuse(400, {message: 'Ese tema ya no está. Elige otro.'});
  payloadOf(user).appTheme = theme;
  return {theme};
}

export const operations = [
  get('v2/app/account/credit/projections', ({user}) =>
    describeProjections(accountOf(user), user.isNew),
  ),
  put('v2/app/theme/update/v2', changeTheme),
];

export const english = {
  'Así ha crecido': 'How it has grown',
  'Tu límite de crédito hoy': 'Your credit limit today',
  'Hasta dónde puede llegar': 'How far it can go',
  'Con {} pagos a tiempo': 'With {} payments on time',
  'Pagos a tiempo': 'Payments on time',

  'Azul Tavu': 'Tavu blue',
  Noche: 'Night',
  Laguna: 'Lagoon',
  Toronja: 'Grapefruit',
  Durazno: 'Peach',
  Violeta: 'Violet',
  'Ese tema ya no está. Elige otro.': 'This theme is gone. Choose another one.',
};
