import { CLAIM_REASONS } from '@local-server/be/reasons'
import { coverageItems } from '@/be-mobile/dashboard/coverage/catalogue/coverageItems'
import { coverage } from '@/be-mobile/dashboard/coverage/feature'
import { detailFormats } from '@/be-mobile/formats/details/feature'
import type { BeT, BeTextKey } from '@/be-mobile/typed'
import { startTexts, translator } from '@/foundation/texts'
import { claims } from '../feature'
import { createReasonSearch } from './reasonSearch'
import { searchedNames } from './reasonTitle'

const t = translator<BeTextKey>() as BeT

async function searchIn(language: 'nl' | 'fr' | 'en') {
  await startTexts(`${language}-BE`, [claims.texts!, coverage.texts!, detailFormats.texts!])
  return createReasonSearch({
    options: CLAIM_REASONS,
    namesOf: (item) => searchedNames(item, t),
    coverageItems: coverageItems.map((item) => ({ ...item, content: item.content[language] })),
  })
}

test.each([
  ['nl', 'medicijnen apotheker bvac', 'medicines'],
  ['nl', 'dokter', 'doctor_visit'],
  ['nl', 'kinesitherapeut', 'physiotherapy'],
  ['nl', 'opticien', 'glasses'],
  ['nl', 'spoed', 'medical_care_in_hospital'],
  ['fr', 'kinésithérapeute', 'physiotherapy'],
  ['fr', 'docteur', 'doctor_visit'],
  ['fr', 'urgences', 'medical_care_in_hospital'],
] as const)('in %s, each of "%s" finds "%s" first', async (language, words, reason) => {
  const search = await searchIn(language)
  const found = words.split(' ').map((word) => search(word))
  expect(found.map(({ items, isMatch }) => isMatch && items[0]?.reason)).toEqual(found.map(() => reason))
})

test.each(['nl', 'fr', 'en'] as const)(
  'in %s, what the list names under a category is found there',
  async (language) => {
    const search = await searchIn(language)
    const promised = CLAIM_REASONS.flatMap(({ category }) =>
      (t.fromServer(`app:coverage.category.${category}.subtitle`) ?? '')
        .split(/[ ,…]+/)
        .filter((word) => word.length > 2)
        .map((word) => ({ word, category })),
    )
    expect(promised.length).toBeGreaterThan(20)
    const missed = promised.filter(
      ({ word, category }) => !search(word).items.some((item) => item.category === category),
    )
    expect(missed).toEqual([])
  },
)
