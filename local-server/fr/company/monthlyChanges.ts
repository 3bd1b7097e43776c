import { z } from 'zod'
import { found } from '../../http'

/** As in "2026-11". */
export const month = z.string().regex(/^\d{4}-\d{2}$/)

/** The changes that administrators take over into a payroll program, and whether they have. */
export function createMonthlyChanges() {
  const acknowledged = new Set<number>()
  const of = (companyId: number) =>
    [companyId * 10 + 1, companyId * 10 + 2].map((id) => ({ id, isAcknowledged: acknowledged.has(id) }))

  function acknowledge(companyId: number, asked: string | number, isDone: boolean) {
    const { id } = found(of(companyId).find((change) => String(change.id) === String(asked)))
    if (isDone) acknowledged.add(id)
    else acknowledged.delete(id)
    return { id }
  }
  return { of, acknowledge }
}
