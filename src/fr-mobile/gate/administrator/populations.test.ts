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

const nobody = population(null, null)
const sellers = population('non_cadres', '')

test.each([
  ['a category is missing', all, undefined, '1486', undefined],
  ['an agreement is missing', all, 'non_cadres', undefined, undefined],
  ['both are chosen', all, 'non_cadres', '2216', shop],
  ['there is nothing to ask', [nobody], undefined, undefined, nobody],
  ['only the category counts', [population('cadres', null), sellers], 'non_cadres', undefined, sellers],
  ['the company has none', [], undefined, undefined, undefined],
])('the population when %s', (_, populations, category, code, expected) => {
  expect(findPopulation(populations, category, code)).toBe(expected)
})
