/*
 * Guards the fallbacks of the label functions: a reason or a limit without a text would quietly be
 * shown as other care, so these tests look for that fallback in the real English texts.
 */
import { CLAIM_REASONS } from '@local-server/be/reasons'
import { coverageItems } from '@/be-mobile/dashboard/coverage/catalogue/coverageItems'
import { limits } from '@/be-mobile/dashboard/coverage/limits/feature'
import { limitName } from '@/be-mobile/dashboard/coverage/limits/limitLabels'
import { startTexts, translator } from '@/foundation/texts'
import type { BeT, BeTextKey } from '../../typed'
import { careActTitle } from './detailLabels'
import { detailFormats } from './feature'

const t = translator<BeTextKey>() as BeT
// Both features' texts are needed: care acts are named in the first, limits in the second.
beforeAll(() => startTexts('en-BE', [detailFormats.texts!, limits.texts!]))

test('whatever can be claimed, and each limit that the catalogue names, has a name of its own', () => {
  // This must equal the fallback's English text to the letter, or the filter finds nothing.
  const nameless = CLAIM_REASONS.filter(({ reason }) => careActTitle(reason, t) === 'Other care')
  expect(nameless).toEqual([])
  const asked = coverageItems.flatMap(({ content }) =>
    content.en.blocks.flatMap((block) => (block.type === 'limit' ? block.limitTypes : [])),
  )
  expect(asked.filter((type) => limitName(type, t) === 'other care')).toEqual([])
})
