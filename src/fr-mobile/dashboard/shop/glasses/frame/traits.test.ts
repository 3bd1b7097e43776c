import type { FrT } from '../../../../typed'
import { localizeAge } from './traits'

const t = ((key: string) => key) as FrT

test.each([
  [['round', 'age_teen', 'age_child'], 'eyewear:kids.age_teen'],
  [['age_of_reason'], undefined],
  [undefined, undefined],
])('a frame with the traits %j is for the age "%s"', (traits, age) => {
  expect(localizeAge(traits, t)).toBe(age)
})
