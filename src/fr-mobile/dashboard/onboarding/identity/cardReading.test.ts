import { readCard, steadyCardReader } from './cardReading'

const at = (text: string, y: number, x = 0, width = 200) => ({ text, frame: { x, y, width, height: 20 } })
const logo = at('Vitale', 0)
const ines = { firstName: 'Inès', lastName: 'Faure', ssn: '291027505678997' }

test.each([
  ['lines of their own', [at('FAURE', 80), at('2 91 02 75 056 789 97', 110), logo, at('INÈS', 50)], ines],
  ['one paragraph', [logo, at('carte d’assurance maladie\nINÈS\nFAURE\n2 91 02 75 056 789 97', 20)], ines],
  [
    'a key apart',
    [at('INÈS', 50), at('FAURE', 80), at('2 91 02 75 056 789', 110), at('97', 112, 260, 20)],
    ines,
  ],
  [
    'a name of several words',
    [at('JEAN-PAUL', 50), at("D'ORVAL LE GOFF", 80), at('1 85 06 78 006 084 10', 110)],
    { firstName: 'Jean-Paul', lastName: "D'Orval Le Goff", ssn: '185067800608410' },
  ],
  [
    'no name',
    [logo, at('1 85 06 2A 006 084 51', 110)],
    { firstName: '', lastName: '', ssn: '185062A00608451' },
  ],
  ['a misread digit', [at('FAURE', 80), at('2 91 02 75 056 788 97', 110)], undefined],
  ['no number', [logo, at('FAURE', 80)], undefined],
])('a card with %s is read', (_, blocks, card) => expect(readCard(blocks)).toEqual(card))

test('a card is reported once, when four pictures agree', () => {
  const onRead = jest.fn()
  const read = steadyCardReader(onRead)
  const good = [at('INÈS', 50), at('FAURE', 80), at('2 91 02 75 056 789 97', 110)]
  for (const blocks of [good, good, [at('FAURF', 80), good[2]!], good, good, [logo], good]) read(blocks)
  expect(onRead).not.toHaveBeenCalled()
  for (let frame = 0; frame < 9; frame++) read(good)
  expect(onRead.mock.calls).toEqual([[ines]])
})

test('where only the number is wanted, a misread name delays nothing', () => {
  const onRead = jest.fn()
  const read = steadyCardReader(onRead, { matchSSNOnly: true })
  for (const name of ['FAURE', 'FAURF', 'FAU', 'FAURE'])
    read([at(name, 80), at('2 91 02 75 056 789 97', 110)])
  expect(onRead.mock.calls).toEqual([[{ firstName: '', lastName: '', ssn: ines.ssn }]])
})
