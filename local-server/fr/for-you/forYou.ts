/*
 * Serves the cards, notifications and health reminders of the signed-in member, in French or
 * English. Each request joins the screening cards, the member's own items and, if asked, those for
 * testers, then drops what was dismissed or no longer holds. Closing a reminder therefore also
 * removes the card that tells of it, with no further step. The samples are built once when the
 * area is set up, and later requests change them in place.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, refuse } from '../../http'
import type { Area } from '../../world'
import { frAccounts } from '../billing/accounts'
import { frMedicalProfiles } from '../medical-profile/medicalProfile'
import { frMembers } from '../members'
import {
  itemsOfEveryStyle,
  manyNotifications,
  sampleItems,
  sampleReminders,
  type Texts,
  type Written,
} from './sampleItems'
import { screeningCards } from './screeningCards'

const viewed = z.strictObject({ items_ids: z.array(z.int()).min(1) })
const dismissed = z.strictObject({ item_id: z.int() })
const reminder = z.strictObject({ proactive_care_notification_id: z.int() })
const many = z.strictObject({ count: z.int().positive() })
const doneReminder = reminder.extend({ dismiss: z.literal(true) })

/**
 * "en-GB" gives English. Any other locale, or no header, gives French.
 */
const languageOf = (c: Context) => (c.req.header('X-APP-LOCALE')?.startsWith('en') ? 'en' : 'fr')

/**
 * The cards and notifications that each member finds, and the health reminders behind some of them.
 * `POST /local/fr/members/<id>/many-notifications` gives a member `count` more.
 */
export const frForYou: Area = (world) => {
  const { api } = world
  const members = world.state(frMembers)
  const accounts = world.state(frAccounts)
  const own = sampleItems()
  const everyStyle = itemsOfEveryStyle()
  const reminders = sampleReminders()
  // Dismissed item ids by user. Cards and notifications share one set, so an id must not serve for
  // both.
  const gone = new Map<number, Set<number>>()

  const remindersOf = (userId: number) => reminders[userId] ?? []
  const profiles = world.state(frMedicalProfiles)

  // The screening cards are worked out on each call, so new answers in the medical profile show on
  // the next request. Medical profiles are keyed by the user id as text.
  function listsOf(userId: number) {
    const { cards = [], notifications = [] } = own[userId] ?? {}
    return { cards: [...screeningCards(profiles.get(String(userId)) ?? []), ...cards], notifications }
  }

  /** What an item tells of must still hold: the debt stands, the reminder is open. Testers see one without it. */
  function holds(item: Written, userId: number) {
    // For example, card 503 shows while member 101 has reminder 61, and notification 512 while an
    // account of contract 451 has a balance above 0. The testers' cards are recognised by object
    // identity, so this must run on the original items, before `list` copies them.
    const { cardStyle, meta } = item
    if (cardStyle === 'proactive_care_notification')
      return everyStyle.cards.includes(item) || remindersOf(userId).some(({ id }) => id === meta?.id)
    if (cardStyle === 'billing_recovery' && meta?.contractId)
      return accounts.some(({ contractId, balance }) => contractId === meta.contractId && balance > 0)
    return true
  }

  function list(c: Context, kind: 'cards' | 'notifications') {
    const { id: userId } = members.me(c).user
    const showAll = c.req.query('show_all')
    // The parameter has no default: leaving it out is refused just like a value other than "true"
    // or "false".
    if (showAll !== 'true' && showAll !== 'false') refuse(400, 400, 'SHOW_ALL_MISSING')
    // A missing text becomes null, so the app gets the field in either case.
    const say = (texts: Texts | undefined) => texts?.[languageOf(c)] ?? null
    const items = [...listsOf(userId)[kind], ...(showAll === 'true' ? everyStyle[kind] : [])]
    return answer(
      items
        .filter((item) => !gone.get(userId)?.has(item.id) && holds(item, userId))
        .map(({ coverTitle, picture, ...item }) => ({
          ...item,
          title: say(item.title),
          content: say(item.content),
          cta: item.cta ? { ...item.cta, title: say(item.cta.title) } : null,
          meta: {
            ...item.meta,
            ...(coverTitle && { coverTitle: say(coverTitle) }),
            ...(picture && { imageUrl: new URL(picture, c.req.url).href }),
          },
        })),
    )
  }

  /** The member's own items. Those for testers are everybody's. */
  function checkOwn(userId: number, ids: number[]) {
    // These lists are unfiltered, so dismissing an item a second time is still accepted. The
    // testers' items count even if the app didn't ask for them.
    const known = [listsOf(userId), everyStyle].flatMap((lists) => [...lists.cards, ...lists.notifications])
    if (!ids.every((id) => known.some((item) => item.id === id))) refuse(403, 403, 'NOT_YOUR_ITEM')
  }

  api
    .get('/for-you/cards', (c) => list(c, 'cards'))
    .get('/for-you/notifications', (c) => list(c, 'notifications'))
    .post('/for-you/items/mark-as-viewed', async (c) => {
      const { items_ids } = await body(c, viewed)
      checkOwn(members.me(c).user.id, items_ids)
      // Viewing leaves no trace here, and the item stays in later lists.
      return answer({})
    })
    .post('/for-you/items/mark-as-user-dismissed', async (c) => {
      const { id } = members.me(c).user
      const { item_id } = await body(c, dismissed)
      checkOwn(id, [item_id])
      // `new Set(undefined)` is empty, so the first dismissal needs no case of its own.
      gone.set(id, new Set(gone.get(id)).add(item_id))
      return answer({})
    })

  world.local.post('/fr/members/:userId/many-notifications', async (c) => {
    const userId = Number(c.req.param('userId'))
    const { count } = await body(c, many)
    // A member without samples gets an entry first. `listsOf` reads the same object, so the
    // additions show on the next request.
    const lists = (own[userId] ??= { cards: [], notifications: [] })
    lists.notifications.push(...manyNotifications(count))
    return c.json({})
  })

  // Dismissing and completing both end here. A reminder that is already closed gives 404, because
  // it has left the list.
  function close(userId: number, reminderId: number) {
    if (!remindersOf(userId).some(({ id }) => id === reminderId)) refuse(404, 404, 'NOT_FOUND')
    reminders[userId] = remindersOf(userId).filter(({ id }) => id !== reminderId)
    return answer({})
  }

  api
    .get('/users/:userId/proactive_care_notifications', (c) =>
      answer(
        remindersOf(members.self(c).user.id).map(({ campaignName, content, ...one }) => ({
          ...one,
          campaignName: campaignName[languageOf(c)],
          content: content[languageOf(c)],
        })),
      ),
    )
    .post('/users/:userId/dismiss_proactive_care_notification', async (c) => {
      const { id } = members.self(c).user
      return close(id, (await body(c, reminder)).proactive_care_notification_id)
    })
    .post('/users/:userId/complete_proactive_care_notification', async (c) => {
      const { id } = members.self(c).user
      return close(id, (await body(c, doneReminder)).proactive_care_notification_id)
    })
}
