/*
 * Lists the achievements of the member who asks and records new ones, accepting a code only if one
 * of the French health programmes in the content carries it.
 */
import { z } from 'zod'
import { answer, body, refuse } from '../http'
import { contentIn } from '../outside/content/content'
import type { Area } from '../world'
import { frMembers } from './members'

const declaration = z.strictObject({ code: z.string().min(1) })

/** What members have achieved. Those of the health programmes are declared by the app. */
export const frAchievements: Area = (world) => {
  const members = world.state(frMembers)
  const codes = new Map<number, Set<string>>()
  // The empty set for a new member is not stored here, so a reader must not add to it and expect
  // it to last.
  const codesOf = (userId: number) => codes.get(userId) ?? new Set()

  world.api
    .get('/gamification/achievements', (c) =>
      answer([...codesOf(members.me(c).user.id)].map((code) => ({ definition: { code } }))),
    )
    .post('/gamification/achievements', async (c) => {
      const { id } = members.me(c).user
      const { code } = await body(c, declaration)
      const { allLightHealthPrograms } = contentIn('fr', new URL('http://local'))
      if (!allLightHealthPrograms.some(({ achievementCode }) => achievementCode === code))
        refuse(400, 400, 'UNKNOWN_ACHIEVEMENT')
      // Stores the set again, since a first one is new. Declaring a code twice changes nothing.
      codes.set(id, codesOf(id).add(code))
      return answer({})
    })
}
