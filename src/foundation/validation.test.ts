/*
 * Pins down which addresses pass as a whole, and which are found inside a longer text.
 */
import { extractUniqueEmails, isEmailValid } from './validation'

test('e-mail addresses', () => {
  const valid = ['lea@kivo.test', '+261226@kivo.test', "Léa.O'Neil+mutuelle@mail.my-firm.co.uk"]
  const invalid = [
    '',
    undefined,
    'lea@kivo',
    'lea..m@kivo.fr',
    'lea m@kivo.fr',
    'lea@kivo.fr ',
    'a@b@kivo.fr',
  ]
  expect([...valid, ...invalid].filter(isEmailValid)).toEqual(valid)
  // Neither the quotes nor the final full stop belong to an address, and a repeated one counts
  // once.
  expect(extractUniqueEmails("Tom <tom@b.fr>; 'lea@a.fr', tom@b.fr.")).toEqual(['tom@b.fr', 'lea@a.fr'])
})
