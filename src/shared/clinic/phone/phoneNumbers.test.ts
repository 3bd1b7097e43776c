import { isValidPhoneNumber } from 'libphonenumber-js/max'
import { numberFromAnywhere, readPhoneNumber, writePhoneNumber } from './phoneNumbers'

test.each([
  ['06 12 34 56 78', 'FR', '+33612345678', 'FR'],
  ['6.12.34.56.78', 'FR', '+33612345678', 'FR'],
  ['+33 (0)6 12 34 56 78', 'FR', '+33612345678', 'FR'],
  ['+32 470 12 34 56', 'FR', '+32470123456', 'BE'],
  ['0032470123456', 'FR', '+32470123456', 'BE'],
  ['0692 12 34 56', 'RE', '+262692123456', 'RE'],
  ['0696 12 34 56', 'FR', '+596696123456', 'MQ'],
  ['06 12 34 56 78', 'MQ', '+33612345678', 'FR'],
] as const)('%s in %s is %s', (typed, chosen, phone, country) => {
  expect(readPhoneNumber(typed, chosen)).toEqual({ phone, country })
  expect(isValidPhoneNumber(phone)).toBe(true)
})

test.each(['', '0', '06 12', '06123456789', 'allo'])('"%s" is no French number', (typed) => {
  const { phone } = readPhoneNumber(typed, 'FR')
  expect(isValidPhoneNumber(phone)).toBe(false)
  expect(phone === '').toBe(typed === '')
})

test.each([
  ['+33612345678', '06 12 34 56 78', 'FR'],
  ['+32470123456', '0470 12 34 56', 'BE'],
  ['0612345678', '06 12 34 56 78', 'FR'],
  ['allo', 'allo', 'FR'],
  [undefined, '', 'FR'],
])('%s stands in the field as "%s"', (phone, typed, country) => {
  expect(writePhoneNumber(phone, 'FR')).toEqual({ typed, country })
})

test.each([
  ['0470123456', 'BE', '+32470123456'],
  ['0465710001', 'FR', '+33465710001'],
  ['+33465710001', 'BE', '+33465710001'],
  ['0320123456', 'BE', '0320123456'],
  ['3915', 'FR', '3915'],
] as const)('%s, written in %s, is dialled as %s', (written, home, dialled) => {
  expect(numberFromAnywhere(written, home)).toBe(dialled)
})
