import type { Context } from 'hono'
import { contentIn } from '../../outside/content/content'
import type { World } from '../../world'
import { frMembers } from '../members'
import { contributions, newPlayer, samplePlayers, stores, type Player } from './samplePlayers'

export const content = () => contentIn('fr', new URL('http://local'))

const berriesOf = (code: string) =>
  content().gamificationAchievement.find((achievement) => achievement.code === code)?.points ?? 0

const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0)

/** Everybody in the game, by user id, with their berries: `const game = world.state(frGame)`. */
export function frGame(world: World) {
  const members = world.state(frMembers)
  const players = samplePlayers()

  const of = (userId: number | string): Player => {
    const user = members.byId(userId)?.user
    return (players[userId] ??= newPlayer(userId, `${user?.firstName ?? 'Kivo'} ${user?.lastName ?? ''}`))
  }

  return {
    players,
    of,
    me: (c: Context) => of(members.me(c).user.id),
    /** Those whom a league shows. */
    walkers: () =>
      Object.entries(players).filter(
        ([, player]) => player.walkStartDate && player.hasGivenConsentForWalkingLeaderboard,
      ),
    earn: (player: Player, code: string) => player.achievements.push({ code, isViewed: false }),
    /** Berries count as collected once the member has seen what earned them. */
    berries(player: Player, onlyCollected: boolean) {
      const counted = player.achievements.filter(({ isViewed }) => isViewed || !onlyCollected)
      const earned = counted.map(({ code }) => berriesOf(code))
      const given = player.rewards.map(({ points }) => points)
      const spent = player.spent.map(({ points }) => -points)
      return player.earlierBerries + sum([...earned, ...given, ...spent])
    },
    /** The free avatars, and those that were bought. */
    owns: (player: Player, avatar: string) =>
      content().gamificationAvatar.some(({ code, points }) => code === avatar && points === 0) ||
      player.spent.some(({ code }) => code === avatar),
    item: (id: string) =>
      stores
        .flatMap((store) => store.items.map((item) => ({ ...item, store: store.code })))
        .find((item) => item.id === id),
    contributions: structuredClone(contributions),
  }
}
