import { formatSpanishPhoneNumber, numberFromAnywhere } from './phoneNumbers'
import { esFieldValidators } from './validators'

type Value = string | null | undefined

// prettier-ignore
test.each<[keyof typeof esFieldValidators, accepted: Value[], refused: Value[]]>([
  ['postalCode', ['28012', null], ['2801', '28012 ']],
  ['passportNumber', ['AB12345', 'AB1234567'], [null, 'AB1234', 'AB12345678']],
  ['personNIF', ['12345678Z', 'X1234567L', 'Y1234567X', 'Z1234567R', null], ['12345678z', '12345678A', '1234567L', 'x1234567L', 'A1234567T']],
  ['fakeNIF', ['!12345678', null], ['12345678Z', '!1234567']],
  ['companyNIF', ['B00000000', 'B0000000J', 'A58818501', 'Q2826000H', null], ['b00000000', 'A58818502', 'A5881X501', 'B0000000K']],
  ['phoneNumber', ['+34600000101', '+346000001012', null], ['+3460000010123', '+34 600000101', '34600000101', '+34']],
])('%s', (check, accepted, refused) => {
  const values = [...accepted, ...refused, undefined, '', '  ']
  expect(values.filter(esFieldValidators[check])).toEqual(accepted)
})

test.each([
  ['912345678', '912 345 678'],
  ['+34 91 234 56 78', '+34 912 345 678'],
  ['112', '112'],
  ['+33 1 23 45 67 89', '+33 1 23 45 67 89'],
])('the number %s reads %s', (stored, shown) => expect(formatSpanishPhoneNumber(stored)).toBe(shown))

test.each([
  ['912 345 678', '+34912345678'],
  ['+34912345678', '+34912345678'],
  ['112', '112'],
])('the number %s is dialled as %s', (stored, dialled) => expect(numberFromAnywhere(stored)).toBe(dialled))
