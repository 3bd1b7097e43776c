import type { Context } from 'hono'
import { HTTPException } from 'hono/http-exception'
import { toQR } from 'toqr'
import { z } from 'zod'
import { sampleSteps } from '../../../src/platform/sampleSteps'
import { answer, body, day, errorBody, found, refuse } from '../../http'
import { phoneSteps } from '../../outside/phone'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { frChallenge } from './challenge'
import { frGame } from './game'
import { crowd, type Player } from './samplePlayers'

/** The phone's samples repeat every seven days. */
const WHOLE_WEEK = [0, 1, 2, 3, 4, 5, 6].reduce((sum, day) => sum + sampleSteps(day), 0)

const count = z.int().min(0)
const startBody = z.strictObject({
  referral_code: z.string().min(1).optional(),
  day: z.iso.date(),
  start_date: z.iso.date(),
  day_steps_count: count,
  week_steps_count: count,
  month_steps_count: count,
  total_steps_count: count,
})
const briskBody = z.strictObject({ day: z.iso.date(), steps: count, type: z.enum(['10min', '20min']) })
const historyBody = z.strictObject({
  days: z.array(z.strictObject({ day: z.iso.date(), steps: count })).min(1),
})
const reminderBody = z.strictObject({ day_time: z.enum(['morning', 'lunch', 'evening', 'unset']) })

/** Steps and achievement of each goal, the highest first. Only the highest one reached is rewarded. */
const GOALS = {
  '10min': [1200, 1100, 1000].map(
    (steps, index) => [steps, `walk_brisk_10min_milestone${3 - index}`] as const,
  ),
  '20min': [2400, 2200, 2000].map((steps, index) => [steps, `walk_brisk_milestone${3 - index}`] as const),
}

const LUMEN = 501
const CODE = { 'Content-Type': 'image/svg+xml' }

/** An invitation's link as a picture that other phones can read. */
function drawCode(text: string) {
  const dots = toQR(text)
  const side = Math.sqrt(dots.length)
  const path = [...dots]
    .map((dot, at) => (dot ? `M${at % side} ${Math.floor(at / side)}h1v1h-1z` : ''))
    .join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-2 -2 ${side + 4} ${side + 4}"><path fill="#fff" d="M-2-2h${side + 4}v${side + 4}h-${side + 4}z"/><path d="${path}"/></svg>`
}

/**
 * The walking challenge. `GET /local/fr/walk/101` tells what the server holds of a walker, and
 * `POST /local/fr/members/101/switches/<name>` plays a single case, by the names below.
 */
export const frWalk: Area = (world) => {
  const members = world.state(frMembers)
  const game = world.state(frGame)
  const phone = world.state(phoneSteps)
  const challenge = world.state(frChallenge)
  const launchDay = day(6)
  const launchesSoon = new Set<number>()
  const smallLeagues = new Set<number>()
  const largeLeagues = new Set<number>()

  const employerOf = (c: Context) => members.me(c).employer
  const isInvited = (c: Context) => members.coverOf(members.me(c))?.contract.id === LUMEN

  const switches: Record<string, (userId: number, player: Player) => unknown> = {
    'walk-launch-soon': (userId) => launchesSoon.add(userId),
    'walk-league-of-three': (userId) => smallLeagues.add(userId),
    'walk-league-of-thousands': (userId) => largeLeagues.add(userId),
    'walk-challenge-over': () => (challenge.isOver = true),
    'walk-done-today': (_, player) => player.streaks.unshift({ endedAt: day(), length: 5 }),
    'walk-new-badge': (_, { badges }) =>
      badges.push({ badgeType: 'steps_20k', count: 1, isNew: true, firstEarnedAt: `${day(-1)}T21:10:00Z` }),
  }

  world.local
    .get('/fr/walk/:userId', (c) => c.json(found(game.players[c.req.param('userId')])))
    .post('/fr/members/:userId/switches/:name', async (c, next) => {
      const turn = switches[c.req.param('name')]
      if (!turn) return next()
      const userId = Number(c.req.param('userId'))
      turn(userId, game.of(userId))
      return c.json({})
    })

  function leagues(c: Context) {
    const { id } = members.me(c).user
    const pastWeek = c.req.query('past_week')
    const phoneWeek = pastWeek ? WHOLE_WEEK : phone.ofWeek()
    const isSmall = smallLeagues.has(id)
    const entries = [...game.walkers(), ...crowd(largeLeagues.has(id) ? 5000 : 0)]
      .filter(([, player]) => !pastWeek || (player.walkStartDate ?? '') < pastWeek)
      .filter(([userId]) => !isSmall || ['181', '182', '101', String(id)].includes(userId))
      .map(([appUserId, { name, characterId, share }]) => ({
        appUserId,
        isSelf: appUserId === String(id),
        // The phone in hand counts for whoever is signed in on it.
        stepsCount: Math.round(phoneWeek * (appUserId === String(id) ? 1 : share)),
        name,
        avatarCharacterId: characterId,
      }))
      .sort((a, b) => b.stepsCount - a.stepsCount)
      .map((entry, index) => ({ ...entry, position: index + 1 }))
    const position = entries.find(({ isSelf }) => isSelf)?.position ?? null
    return [
      {
        scope: 'company',
        scopeSize: 24,
        leagueName: 'Ligue Lumen',
        entries,
        statistics: { position, totalCount: entries.length },
      },
    ]
  }

  const base = '/gamification/walking_challenge'
  const playerAsked = (c: Context) => {
    const id = c.req.query('app_user_id')
    if (id === undefined) refuse(400, 400, 'APP_USER_ID_MISSING')
    return id ? found(game.players[id]) : game.me(c)
  }

  world.api
    .get(`${base}/eligibility`, (c) => {
      const { id } = members.me(c).user
      const isSoon = launchesSoon.has(id)
      const { code, endDate, isOver } = challenge
      return answer({
        canAccessJourney: isInvited(c) && !isSoon,
        canAccessPrelaunch: isSoon,
        companyName: employerOf(c)?.company.displayName ?? null,
        launchDay: isSoon ? launchDay : isInvited(c) ? day(-30) : null,
        minCompetitors: 5,
        collectiveChallenge: isInvited(c) ? { code, endDate, isOngoing: !isOver } : null,
      })
    })
    .get(`${base}/user_info`, (c) =>
      answer({
        firstName: members.me(c).user.firstName,
        accountName: employerOf(c)?.company.displayName ?? null,
      }),
    )
    .get(`${base}/statistics`, (c) => answer({ walksCount: game.me(c).walks.length }))
    .get(`${base}/streaks`, (c) => answer(playerAsked(c).streaks))
    .get(`${base}/leaderboards`, (c) => answer(isInvited(c) ? leagues(c) : []))
    .get(`${base}/invites_stats`, (c) => {
      const most = Math.max(...Object.values(game.players).map(({ acceptedInvites }) => acceptedInvites))
      return answer({
        topInviters: Object.entries(game.players)
          .filter(([, { acceptedInvites }]) => acceptedInvites === most)
          .map(([appUserId, { id, name, acceptedInvites }]) => ({
            playerId: id,
            appUserId,
            name,
            acceptedInvites,
          })),
        currentUserAcceptedInvites: game.me(c).acceptedInvites,
      })
    })
    .patch(`${base}/progress`, async (c) => {
      const player = game.me(c)
      const start = await body(c, startBody)
      // One that was sent just before midnight arrives after it.
      if (!isInvited(c) || ![day(), day(-1)].includes(start.day) || start.start_date !== start.day)
        refuse(400, 400, 'NOT_TODAY')
      // The answer to a first start may have been lost.
      if (player.walkStartDate) return answer({})
      player.starts.push(start)
      player.walkStartDate = start.start_date
      player.hasWalkNotifications = true
      game.earn(player, 'walking_challenge_started')
      const host = Object.values(game.players).find(
        (one) => one !== player && one.referralCode === start.referral_code,
      )
      if (host) {
        host.acceptedInvites += 1
        game.earn(host, 'walking_challenge_referral_used')
      }
      return answer({})
    })
    .delete(`${base}/progress`, (c) => {
      game.me(c).walkStartDate = null
      return answer({})
    })
    .post(`${base}/brisk`, async (c) => {
      const player = game.me(c)
      const walk = await body(c, briskBody)
      const goal = GOALS[walk.type].find(([steps]) => walk.steps >= steps)
      // A walk may end after midnight.
      if (!goal || ![day(), day(-1)].includes(walk.day)) refuse(400, 400, 'NOT_A_BRISK_WALK')
      if (player.streaks[0]?.endedAt === walk.day) {
        const res = Response.json(
          { ...errorBody(400, 'ALREADY_SUBMITTED'), code: 'already_submitted' },
          { status: 400 },
        )
        throw new HTTPException(400, { res })
      }
      const [latest] = player.streaks
      const dayBefore = day(walk.day === day() ? -1 : -2)
      if (latest?.endedAt === dayBefore)
        Object.assign(latest, { endedAt: walk.day, length: latest.length + 1 })
      else player.streaks.unshift({ endedAt: walk.day, length: 1 })
      player.walks.push(walk)
      game.earn(player, goal[1])
      return answer({})
    })
    .post(`${base}/leaderboard_consent`, (c) => change(c, { hasGivenConsentForWalkingLeaderboard: true }))
    .delete(`${base}/leaderboard_consent`, (c) => change(c, { hasGivenConsentForWalkingLeaderboard: false }))
    .post(`${base}/notifications`, (c) => change(c, { hasWalkNotifications: true }))
    .delete(`${base}/notifications`, (c) => change(c, { hasWalkNotifications: false }))
    .patch(`${base}/reminder`, async (c) =>
      change(c, { walkReminder: (await body(c, reminderBody)).day_time }),
    )
    .get('/gamification/walking_history/missing', (c) => answer({ days: game.me(c).missingDays }))
    .patch('/gamification/walking_history', async (c) => {
      // Android's recorder reports by itself, with the player's token in place of a sign-in.
      const token = c.req.header('X-PLAYER-TOKEN')
      const player = token
        ? found(Object.values(game.players).find((one) => one.token === token))
        : game.me(c)
      const { days } = await body(c, historyBody)
      if (days.some((one) => one.day >= day())) refuse(400, 400, 'NOT_A_PAST_DAY')
      player.history.push(...days)
      player.missingDays = player.missingDays.filter((missing) => !days.some((one) => one.day === missing))
      return answer({})
    })
    .get('/gamification/badges/series', (c) => answer({ badgeSeries: playerAsked(c).badges }))
    .post('/gamification/badges/mark_as_displayed', async (c) => {
      const { displayed_at } = await body(c, z.strictObject({ displayed_at: z.string() }))
      found(game.me(c).badges.find(({ firstEarnedAt }) => firstEarnedAt === displayed_at)).isNew = false
      return answer({})
    })

  function change(c: Context, changed: Partial<Player>) {
    Object.assign(game.me(c), changed)
    return answer({})
  }

  world.api.get(`${base}/invitation`, (c) => {
    const link = new URL('https://kivo.example/walking_challenge')
    link.searchParams.set('referral', c.req.query('referral') ?? '')
    return c.body(drawCode(link.href), 200, CODE)
  })
}
