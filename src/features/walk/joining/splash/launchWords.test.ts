import { startTexts, translator, type Language } from '@/foundation/texts'
import type { WalkTextKey } from '../../typed'
import { walkJoining } from '../feature'
import { getLaunchTitle } from './launchWords'

// Late in the evening, when another day has begun in UTC or is about to.
beforeEach(() => void jest.useFakeTimers({ now: new Date(2026, 11, 27, 23, 30), doNotFake: ['nextTick'] }))
afterEach(() => void jest.useRealTimers())

test.each<[string, Language, string | null, string]>([
  ['today', 'fr', '2026-12-27', 'Le défi marche commence dimanche 27 décembre.'],
  ['in a week', 'fr', '2027-01-03', 'Le défi marche commence dimanche 3 janvier.'],
  ['in eight days', 'fr', '2027-01-04', 'Le défi marche commence le 4 janvier.'],
  ['in a week', 'en', '2027-01-03', 'The walking challenge starts on Sunday, January 3.'],
  ['in eight days', 'en', '2027-01-04', 'The walking challenge starts on January 4.'],
  ['on a day that has passed', 'fr', '2026-12-26', 'Le défi marche ne vous est pas encore ouvert.'],
])('a launch %s, in %s', async (_, language, launchDay, expected) => {
  await startTexts(`${language}-FR`, [walkJoining.texts!])
  const titleFor = (company: string | null) =>
    getLaunchTitle({ company, launchDay }, language, translator<WalkTextKey>()).replaceAll('\u00a0', ' ')
  expect(titleFor('Lumen')).toMatch(new RegExp(`^${expected} .*: Lumen$`))
  expect(titleFor(null)).toBe(expected)
})

test('whoever has no company isn’t told to wait', async () => {
  await startTexts('fr-FR', [walkJoining.texts!])
  const titleFor = (company: string | null) =>
    getLaunchTitle({ company, launchDay: null }, 'fr', translator<WalkTextKey>())
  expect(titleFor('Lumen')).toMatch(/^Le défi marche ne vous est pas encore ouvert\./)
  expect(titleFor(null)).toMatch(/entre collègues/)
})
