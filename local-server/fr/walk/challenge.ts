import { z } from 'zod'
import { answer, body, day, found, refuse } from '../../http'
import type { Area } from '../../world'
import { content, frGame } from './game'

/** The way that the whole company walks together. */
export const frChallenge = () => ({
  code: 'alpes',
  endDate: `${day(12)}T20:00:00Z`,
  isOver: false,
  playersCount: 7,
  targetStepsCount: 1_000_000,
  totalStepsCount: 620_000,
})

export const frCollectiveChallenge: Area = (world) => {
  const game = world.state(frGame)
  const challenge = world.state(frChallenge)

  /** The gifts behind the milestones that the company has reached. */
  function openRewards() {
    const { walkCollectiveChallenge } = content()
    const { milestones } = found(walkCollectiveChallenge.find(({ code }) => code === challenge.code))
    const reached = Math.floor(
      ((milestones.length - 1) * challenge.totalStepsCount) / challenge.targetStepsCount,
    )
    return milestones
      .slice(0, reached + 1)
      .map(({ code, pointsRewardFollowingTheMilestone: points }) => ({ id: `reward:${code}`, points }))
  }

  world.api
    .get('/gamification/walk_collective_challenge/progress', (c) => {
      const { playersCount, targetStepsCount, totalStepsCount } = challenge
      const collectedRewards = game.me(c).rewards.map(({ id }) => ({ id }))
      return answer({ collectedRewards, playersCount, targetStepsCount, totalStepsCount })
    })
    .post('/gamification/walk_collective_challenge/collect', async (c) => {
      const { rewards } = game.me(c)
      const { reward_id } = await body(c, z.strictObject({ reward_id: z.string() }))
      const reward = openRewards().find(({ id }) => id === reward_id)
      if (!reward?.points) refuse(400, 400, 'NOT_REACHED')
      if (!rewards.some(({ id }) => id === reward_id)) rewards.push({ id: reward_id, points: reward.points })
      return answer({})
    })
}
