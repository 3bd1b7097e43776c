import { isIbanValid } from './iban'

test.each([
  ['BE68539007547034', true],
  [' be68 5390 0754 7034 ', true],
  ['NL91ABNA0417164300', true],
  ['FR1420041010050500013M02606', true],
  ['BE68539007547043', false],
  ['BE68-5390-0754-7034', false],
  // The check digits of these two are right.
  ['BE095390075470', false],
  ['BR1800360305000010009795493C1', false],
  ['', false],
])('"%s" is an IBAN that we can pay: %s', (text, isValid) => expect(isIbanValid(text)).toBe(isValid))
