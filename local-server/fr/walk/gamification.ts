import { z } from 'zod'
import { answer, body, day, found, refuse } from '../../http'
import type { Area } from '../../world'
import { content, frGame } from './game'
import { stores, type Player } from './samplePlayers'

const achievementBody = z.strictObject({ code: z.string().min(1) })
const purchaseBody = z.strictObject({ item_id: z.string(), points: z.int().positive().optional() })
const playerBody = z.strictObject({ character_id: z.string() })
const nothing = z.strictObject({})

/** What the app itself may declare. Every other achievement is the server's to give. */
function isDeclared(code: string) {
  const { healthProgram } = content()
  return (
    code === 'walk_activation_challenge' ||
    healthProgram.some(({ achievementCode }) => achievementCode === code)
  )
}

const shownPlayer = ({
  id,
  token,
  walkStartDate,
  characterId,
  referralCode,
  hasGivenConsentForWalkingLeaderboard,
  hasWalkNotifications,
  walkReminder,
}: Player) => ({
  id,
  token,
  walkStartDate,
  characterId,
  referralCode,
  hasGivenConsentForWalkingLeaderboard,
  hasWalkNotifications,
  walkReminder,
})

/** The game: what members have achieved, in programmes and on their walks, and what their berries buy. */
export const frGamification: Area = (world) => {
  const game = world.state(frGame)

  world.api
    .get('/gamification/player', (c) => answer(shownPlayer(game.me(c))))
    .patch('/gamification/player', async (c) => {
      const player = game.me(c)
      const { character_id } = await body(c, playerBody)
      if (!game.owns(player, character_id)) refuse(403, 403, 'NOT_YOUR_AVATAR')
      player.characterId = character_id
      return answer({})
    })
    .get('/gamification/achievements', (c) => {
      const { achievements } = game.me(c)
      const listed = achievements.filter(({ isViewed }) => c.req.query('only_new') !== 'true' || !isViewed)
      const codes = [...new Set(listed.map(({ code }) => code))]
      return answer(
        codes.map((code) => ({
          definition: { code },
          similarCount: listed.filter((one) => one.code === code).length,
        })),
      )
    })
    .post('/gamification/achievements', async (c) => {
      const player = game.me(c)
      const { code } = await body(c, achievementBody)
      if (!isDeclared(code)) refuse(400, 400, 'UNKNOWN_ACHIEVEMENT')
      if (!player.achievements.some((one) => one.code === code)) game.earn(player, code)
      return answer({})
    })
    .post('/gamification/achievements/mark_as_viewed', async (c) => {
      await body(c, nothing)
      for (const achievement of game.me(c).achievements) achievement.isViewed = true
      return answer({})
    })
    .get('/gamification/points', (c) =>
      answer({ count: game.berries(game.me(c), c.req.query('only_collected') === 'true') }),
    )
    .get('/gamification/stores', (c) => {
      game.me(c)
      return answer(stores)
    })
    .get('/gamification/purchases', (c) => answer(game.me(c).spent.map(({ code }) => ({ item: { code } }))))
    .post('/gamification/purchases', async (c) => {
      const player = game.me(c)
      const { item_id, points } = await body(c, purchaseBody)
      const listed = found(game.item(item_id))
      // An order takes any number of berries. Everything else has its price.
      if ((listed.store === 'shop') !== (points !== undefined)) refuse(400, 400, 'WRONG_POINTS')
      const item = { ...listed, points: points ?? listed.points }
      if (item.store === 'avatars' && game.owns(player, item.code)) refuse(400, 400, 'ALREADY_OWNED')
      if (game.berries(player, true) < item.points) refuse(400, 400, 'NOT_ENOUGH_BERRIES')
      player.spent.push({ code: item.code, points: item.points })
      if (item.store === 'charities') give(player, item.code, item.points)
      return answer({})
    })
    .get('/gamification/charity/contributions', (c) => {
      game.me(c)
      const given = found(game.contributions[c.req.query('code') ?? ''])
      return answer({
        totalAmount: given.reduce((total, [, amount]) => total + amount, 0),
        totalCount: given.length,
        items: given.map(([id, amount, daysAgo]) => {
          const giver = id === null ? undefined : game.of(id)
          return {
            playerName: giver?.name ?? null,
            avatarCharacterId: giver?.characterId ?? null,
            amount,
            lastContributedAt: daysAgo ? `${day(-daysAgo)}T10:00:00Z` : new Date().toISOString(),
          }
        }),
      })
    })

  function give(player: Player, charity: string, points: number) {
    const given = (game.contributions[charity] ??= [])
    const id = Number(player.id.slice(3))
    const earlier = given.find(([giver]) => giver === id)
    if (earlier) earlier.splice(1, 2, earlier[1] + points, 0)
    else given.push([id, points, 0])

    const badge = player.badges.find(({ badgeType }) => badgeType === 'charity_donation')
    if (badge) {
      badge.count += 1
      badge.metadata = { berriesDonated: (badge.metadata?.berriesDonated ?? 0) + points }
    } else {
      player.badges.push({
        badgeType: 'charity_donation',
        count: 1,
        isNew: true,
        firstEarnedAt: new Date().toISOString(),
        metadata: { berriesDonated: points },
      })
    }
  }
}
