import type { Context } from 'hono'
import type { EsDependent } from '../../src/api-sdk/es/family'
import { forbidden, type World } from '../world'
import { samplePeople, type Insured } from './samplePeople'

type Asked = string | number | null | undefined

const is = (id: number, asked: Asked) => String(id) === String(asked)

export function toDependent({ entry, user }: Insured): EsDependent {
  const { id, firstName, lastName, gender, birthDate, email } = user
  return { ...entry, user: { id, firstName, lastName, gender, birthDate, email } }
}

/**
 * The people whom the insurer knows in Spain, and who may act for whom: `const families = world.state(esFamilies)`.
 * Areas change the list and its records in place.
 */
export function esFamilies(world: World) {
  const people = samplePeople()
  let lastId = 60_000

  const byId = (userId: Asked) => people.find(({ user }) => is(user.id, userId))

  /** Who sent the request. */
  const me = (c: Context) => byId(world.member(c).id) ?? forbidden()

  /** The person's family, they too. */
  const household = ({ home }: Insured) => people.filter((other) => other.home === home)

  return {
    people,
    /** An id that no record has. */
    nextId: () => ++lastId,
    byId,
    household,
    me,
    /** The sender, for a path with ":userId". */
    self: (c: Context) => byId(world.self(c).id) ?? forbidden(),
    /** The person of the sender's family with this user id, which is the path's ":userId" unless given. */
    familyUser: (c: Context, id: Asked = c.req.param('userId')) =>
      household(me(c)).find(({ user }) => is(user.id, id)) ?? forbidden(),
    /** The person of the sender's family whose entry has this id. */
    familyEntry: (c: Context, id: Asked) =>
      household(me(c)).find(({ entry }) => is(entry.id, id)) ?? forbidden(),
  }
}
