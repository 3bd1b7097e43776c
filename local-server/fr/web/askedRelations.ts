import type { Member } from '../member'

/**
 * What members' web pages have embedded in a user, by the relation's name, besides all that the app reads there:
 * `world.state(frAskedRelations).add({ accountant: (userId) => … })`.
 */
export function frAskedRelations() {
  const known = new Map<string, (userId: number) => unknown>()
  return {
    add(relations: Record<string, (userId: number) => unknown>) {
      for (const [name, read] of Object.entries(relations)) known.set(name, read)
    },
    of: ({ user }: Member, asked: string[] = []) =>
      Object.fromEntries(
        asked.flatMap((name) => (known.has(name) ? [[name, known.get(name)?.(user.id) ?? null]] : [])),
      ),
  }
}
