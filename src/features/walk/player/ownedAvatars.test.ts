import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import { ownedAvatars } from './ownedAvatars'

const avatar = (code: string, points: number | null) => ({ code, points }) as GamificationAvatar
const avatars = [avatar('otter', 0), avatar('fox', null), avatar('heron', 150), avatar('lynx', 300)]

test.each([
  ['nobody yet', null, [], ['otter', 'fox']],
  ['a free one', 'fox', ['beaches'], ['fox', 'otter']],
  ['a bought one', 'lynx', ['heron', 'lynx'], ['lynx', 'otter', 'fox', 'heron']],
  ['a gift, which no purchase explains', 'heron', [], ['heron', 'otter', 'fox']],
])('what can be chosen by somebody who wears %s', (_, characterId, bought, expected) => {
  const purchases = bought.map((code) => ({ item: { code } }))
  expect(ownedAvatars(avatars, purchases, { characterId }).map(({ code }) => code)).toEqual(expected)
})
