import { getBirthInfoFromSsn, isBirthDateMatchingSsn } from './ssn'

test.each([
  ['2 86 11 69 123 045 61', '1986-11-14', 1986, true],
  ['286116912304561', '1986-12-14', 1986, false],
  ['286116912304561', '1987-11-14', 1986, false],
  ['100032A12304561', '2000-03-01', 2000, true],
  ['122036912304561', '1922-03-01', 2022, true],
  ['186426912304561', '1990-01-01', 1986, true],
  [null, '1990-01-01', undefined, true],
])('the number %s and the birth date %s', (ssn, birthDate, year, agree) => {
  expect([getBirthInfoFromSsn(ssn).year, isBirthDateMatchingSsn(ssn, birthDate)]).toEqual([year, agree])
})
