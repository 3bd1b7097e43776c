import { createFilter } from './createFilter'

const options = [
  ['Opticien', 'lunettes'],
  ['Lunettes'],
  ['Kinésithérapie', null, 'mal de dos'],
  ['Soin de l’œil'],
]
const filter = createFilter({ options, getFuzzySearchableText: (texts) => texts })

test.each([
  [' ', ['Opticien', 'Lunettes', 'Kinésithérapie', 'Soin de l’œil']],
  ['lunet', ['Lunettes', 'Opticien']],
  ['DOS kine', ['Kinésithérapie']],
  ["l'oeil", ['Soin de l’œil']],
  ['l’opticien', ['Opticien']],
  ...['optis', 'optcien', 'opttici', 'otpicien'].map((slip): [string, string[]] => [slip, ['Opticien']]),
  ...['opto', 'obtisien', 'ticien', 'lunettes dos'].map((miss): [string, string[]] => [miss, []]),
])('"%s" finds %j', (query, titles) => expect(filter(query).map(([title]) => title)).toEqual(titles))
