import { CLAIM_REASONS } from '@local-server/be/reasons'
import { coverage } from '@/be-mobile/dashboard/coverage/feature'
import { detailFormats } from '@/be-mobile/formats/details/feature'
import type { BeT, BeTextKey } from '@/be-mobile/typed'
import { startTexts, translator } from '@/foundation/texts'
import { claims } from '../feature'
import { createReasonSearch } from './reasonSearch'
import { searchedNames } from './reasonTitle'

const t = translator<BeTextKey>() as BeT

test.each(['nl-BE', 'fr-BE', 'en-BE'])(
  'in %s, what the list names under a category is found there',
  async (locale) => {
    await startTexts(locale, [claims.texts!, coverage.texts!, detailFormats.texts!])
    const search = createReasonSearch({
      options: CLAIM_REASONS,
      namesOf: (item) => searchedNames(item, t),
      coverageItems: [],
    })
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
