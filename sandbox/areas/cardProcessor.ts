import {
  confirmAtBank,
  findPaymentIntent,
  type PaymentIntent,
  saveCard,
} from '../cardProcessor/service';
import {fillPage} from '../fillPage';
import {formatMoney} from '../ledger/money';
import {type Call, Document, get, post, refuse} from '../operation';

// Replaces the external service that processes card payments. The app calls that service without a token.

const intentOf = ({ids}: Call): PaymentIntent =>
  findPaymentIntent(ids.clientSecret ?? '') ?? refuse(404);

function describeIntent(call: Call) {
  const intent = intentOf(call);
  if (intent.isConnectionBad) {
    intent.isConnectionBad = false;
    // Announce a longer body than the one sent, so that the client sees a broken connection.
    return new Document('.json', '{', {'Content-Length': '100', Connection: 'close'});
  }
  const {status, clientSecret, lastPaymentError, madeAt} = intent;
  const nextActionAddress =
    status === 'requires_action' ? `/api/card-processor/bank/${clientSecret}` : undefined;
  return {status, clientSecret, created: String(madeAt), lastPaymentError, nextActionAddress};
}

export const operations = [
  get(
    'card-processor/card-form',
    ({translate}) => fillPage('cardProcessor/cardForm.html', translate),
    'NONE',
  ),

  post('card-processor/payment-methods', ({body}) => saveCard(String(body.number)), 'NONE'),

  get('card-processor/payment-intents/:clientSecret', describeIntent, 'NONE'),

  get(
    'card-processor/bank/:clientSecret',
    call =>
      fillPage('cardProcessor/bankPage.html', call.translate, {
        amount: formatMoney(intentOf(call).cents),
      }),
    'NONE',
  ),

  post(
    'card-processor/bank/:clientSecret',
    call => confirmAtBank(intentOf(call), call.body.isApproved === true),
    'NONE',
  ),
];

export const english = {
  'Datos de la tarjeta': 'Card details',
  'Número de tarjeta': 'Card number',
  Vencimiento: 'Expiry date',
  'MM/AA': 'MM/YY',
  'Revisa el número de tu tarjeta.': 'Check the number of your card.',
  'Revisa la fecha.': 'Check the date.',
  'Son 3 números.': 'It has 3 digits.',
  'Banco de prueba': 'Test bank',
  'Tavu quiere cobrar a tu tarjeta:': 'Tavu wants to charge your card:',
  'Este banco es parte del servidor local. Aquí no se mueve dinero de verdad.':
    'This bank is part of the local server. No real money moves here.',
  Aprobar: 'Approve',
  Rechazar: 'Reject',
  'No pudimos enviar tu respuesta.': "We couldn't send your answer.",
};
