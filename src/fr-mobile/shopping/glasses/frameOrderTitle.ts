/*
 * Titles an order by its frame, with test orders marked first.
 */
import type { EyewearOrder } from '@/api-sdk/fr/glassesOrders'

export const frameOrderTitle = ({ frame, isPartOfTestProgram }: EyewearOrder) =>
  `${isPartOfTestProgram ? '[TEST] ' : ''}${frame.name}`
