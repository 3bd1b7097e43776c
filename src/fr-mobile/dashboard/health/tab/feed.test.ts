import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { drawableItems, groupItems, withoutPromoted } from './feed'
import { shownOnTab } from './shownOnTab'

const item = (cardStyle: string, more: Partial<ForYouItem> = {}): ForYouItem => ({
  id: cardStyle,
  title: 'Titre',
  cardStyle,
  ...more,
})

test.each([
  ['a plain card', item('default'), true],
  ['a style of a later version', item('hologram'), false],
  ['a style that every object has', item('constructor'), false],
  ['a button without an action', item('default', { cta: { title: 'Voir' } }), true],
  ['a web address', item('default', { cta: { action: 'https://example.test' } }), true],
  ['a link of the app', item('default', { cta: { action: 'kivomobile://video' } }), true],
  ['a route', item('default', { cta: { action: 'Referral' } }), true],
  ['a route of a later version', item('default', { cta: { action: 'Hologram' } }), false],
  ['an action that would run code', item('default', { cta: { action: 'javascript:alert(1)' } }), false],
])('drawn or not: %s', (_case, one, isDrawn) => {
  expect(drawableItems([one], new Set(['Referral']))).toEqual(isDrawn ? [one] : [])
})

test('reminders come first, films and the editors’ cards above the spaces, each in the server’s order', () => {
  const styles = ['default', 'dato', 'proactive_care_notification', 'woman_health', 'standalone_video']
  const { urgent, featured, default: others } = groupItems(styles.map((style) => item(style)))
  expect([urgent, featured, others].map((group) => group.map(({ id }) => id))).toEqual([
    ['proactive_care_notification'],
    ['dato', 'standalone_video'],
    ['default', 'woman_health'],
  ])
})

test('a programme that a card promotes isn’t recommended twice', () => {
  const promotion = item('default', { meta: { healthProgramSlug: 'back-pain' } })
  const programs = [{ slug: 'back-pain' }, { slug: 'sleep' }]
  expect(withoutPromoted(programs, [item('dato'), promotion])).toEqual([{ slug: 'sleep' }])
})

test('analytics learns what stands above the spaces, and which sections show', () => {
  const some = <T>(count: number) => Array.from({ length: count }, () => ({}) as T)
  const shown = shownOnTab({
    items: { urgent: [], featured: some(1), default: some(3) },
    conversations: { medicalConversations: some(2) },
    sessions: { today: [], invitations: some(1), later: some(1) },
    programs: { inProgress: some(1), recommended: some(2) },
  })
  expect(shown).toMatchObject({
    content_shown_above_space_count: 7,
    items_count: 4,
    sessions_count: 2,
    showDefaultPromotionalItems: true,
    showUrgentPromotionalItems: false,
    showTodayAppointments: false,
  })
})
