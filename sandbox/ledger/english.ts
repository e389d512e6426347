export const english = {
  'Escribe un monto mayor que {}.': 'Enter an amount greater than {}.',
  'Tu crédito disponible es de {}. Elige un monto menor.':
    'Your available credit is {}. Choose a smaller amount.',
  'Debes {} en total. Elige un monto menor.': 'You owe {} in total. Choose a smaller amount.',
  'Lo que debes cambió. Elige tu plan de nuevo.':
    'What you owe has changed. Choose your plan again.',
  'Una de esas compras ya se pagó. Elige de nuevo.':
    'One of those purchases has been paid by now. Choose again.',
  'Ese plan ya no está. Elige otro.': 'That plan is gone. Choose another one.',
  'No encontramos ese préstamo.': "We can't find that loan.",
  'Tu banco no aceptó el cargo. Elige otra tarjeta.':
    "Your bank didn't accept the charge. Choose another card.",

  '{} pago de {}': '{} payment of {}',
  '{} pagos de {}': '{} payments of {}',
  'Total {}, el {}': 'Total {}, on {}',
  'Total {}, un pago cada quincena': 'Total {}, one payment every two weeks',
  'Total {}, el primero hoy con tu tarjeta': 'Total {}, the first today with your card',
  'Total {}, se cobran solos a tu tarjeta': 'Total {}, charged to your card',
  '{} pago': '{} payment',
  '{} quincenas': '{} installments',
  'Sin comisión': 'No fee',
  'Pagas hoy': 'You pay today',
  Monto: 'Amount',
  Comisión: 'Fee',
  IVA: 'VAT',
  'Tus pagos': 'Your payments',
  'Pago {}': 'Payment {}',
  'Puedes pagar antes sin costo.': 'You can pay early at no cost.',
  'Al confirmar aceptas el contrato.': 'By confirming you accept the contract.',
  'Ver contrato': 'See contract',
  '¡Listo!': 'Done!',

  'Vence el': 'Due on',
  Vence: 'Due',
  hoy: 'today',
  'Venció el': 'Was due on',
  'Pagado el': 'Paid on',
  Pago: 'Payment',
  'Pago {} de {}': 'Payment {} of {}',
  'Ver detalles': 'See details',
  'Este pago incluye': 'This payment includes',
  'Este pago incluyó': 'This payment included',
  'Ese pago ya no está pendiente.': 'That payment is no longer due.',
  'No encontramos ese pago.': "We can't find that payment.",
  'Ponte al día con tus pagos': 'Catch up on your payments',
  'Debes {}, con atraso desde el {}.': 'You owe {}, overdue since {}.',
  'Incluye {} en cargos por atraso.': 'This includes {} in late fees.',
  'Pagar ahora': 'Pay now',
  'Próximo pago': 'Upcoming payment',
  Pagar: 'Pay',

  'Si olvidas un pago, lo cobramos a tu tarjeta el día en que vence. Así nunca pagas un cargo por atraso.':
    'If you forget a payment, we charge your card on the day it is due. So you never pay a late fee.',
  'Cargos por atraso evitados': 'Late fees avoided',
  '¿Quitar la protección?': 'Turn the protection off?',
  'Un pago que llega tarde cuesta hasta {} más.': 'A late payment costs up to {} more.',
  Conservarla: 'Keep it',
  Quitarla: 'Turn it off',

  'Comisión e IVA': 'Fee and VAT',
  'Por pagar': 'To be paid',
  'Cargo por atraso': 'Late fee',
  'Con cargo por atraso': 'With late fee',
  'Cargos por atraso': 'Late fees',
  'Un pago que llega tarde cuesta más. Esto es lo que se suma en total:':
    'A late payment costs more. This is what is added in total:',
  '{} días después de la fecha': '{} days after the date',
  'Préstamo en efectivo': 'Cash loan',
  Refinanciamiento: 'Refinancing',
  '¿Se te juntaron los pagos?': 'Are your payments piling up?',
  'Refinancia tu deuda: un solo plan, a tu ritmo y con descuento.':
    'Refinance your debt: one single plan, at your pace and with a discount.',
  'Ver planes': 'See plans',
  'Esa CLABE no existe. Revisa sus 18 números.': "That CLABE doesn't exist. Check its 18 digits.",

  'Podrás retirar en efectivo cuando aprobemos tu crédito.':
    "You'll be able to withdraw cash once your credit is approved.",
  'Primero un pago': 'A payment first',
  'Para volver a comprar con tu crédito, paga algo de lo que debes.':
    'To buy with your credit again, pay something of what you owe.',
  'Tienes un reembolso': 'You have a refund',
  'Dinos de qué compra es, y lo restamos de lo que debes.':
    'Tell us which purchase it is from, and we take it off what you owe.',
  'Elegir compra': 'Choose a purchase',
  'Te devolvieron {}': '{} came back to you',
  '¿De cuál de tus compras es?': 'Which of your purchases is it from?',
  'Es de esta compra': "It's from this purchase",
  'Ese reembolso ya no se puede asignar a esa compra.':
    'That refund can no longer be assigned to that purchase.',
};
