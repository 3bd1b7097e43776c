import type { Context } from 'hono'
import { forbidden, type World } from '../world'

/** A country's one company that has an administrator. */
interface Company {
  id: number
  displayName: string
  administratorId: number
}

/** Refuses whoever runs no company, and a request about another's company or person. `ids` are those of its query. */
export const administratorCheck =
  ({ id, administratorId }: Company) =>
  (world: World) =>
  (c: Context, ids?: string[]) => {
    const { userId, companyId } = c.req.param() as Record<string, string | undefined>
    const account = userId ? world.self(c) : world.member(c)
    const asked = ids ?? (companyId ? [companyId] : [])
    if (account.id !== administratorId || asked.some((one) => one !== String(id))) forbidden()
  }
