import { computeAvailablePopulationCriteria, findPopulation } from './populations'

const population = (professionalCategory: string | null, ccnCode: string | null, ccnName = ccnCode) => ({
  professionalCategory,
  ccnCode,
  ccnName,
})
const [managers, staff, shop] = [
  population('cadres', '1486', 'Offices'),
  population('non_cadres', '1486', 'Other offices'),
  population('non_cadres', '2216'),
]
const all = [managers, staff, shop]

test.each([
  [undefined, ['1486 Offices', '2216 2216']],
  ['cadres', ['1486 Offices']],
  ['non_cadres', ['1486 Other offices', '2216 2216']],
])('with the category %s, each agreement is offered once', (category, agreements) => {
  const criteria = computeAvailablePopulationCriteria(all, category)
  expect(criteria.availableProfessionalCategories).toEqual(['cadres', 'non_cadres'])
  expect(criteria.availableCCNs.map(({ code, name }) => `${code} ${name}`)).toEqual(agreements)
})

test.each([
  [all, undefined, '1486', undefined],
  [all, 'non_cadres', undefined, undefined],
  [all, 'non_cadres', '2216', shop],
  [[population(null, null)], undefined, undefined, population(null, null)],
  [
    [population('cadres', null), population('non_cadres', '')],
    'non_cadres',
    undefined,
    population('non_cadres', ''),
  ],
  [[], undefined, undefined, undefined],
])('of %j, %s and %s mean %j', (populations, category, code, expected) => {
  expect(findPopulation(populations, category, code)).toEqual(expected)
})
