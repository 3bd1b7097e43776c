import type { EyewearOrder } from '@/api-sdk/fr/glasses'

export const frameOrderTitle = ({ frame, isPartOfTestProgram }: EyewearOrder) =>
  `${isPartOfTestProgram ? '[TEST] ' : ''}${frame.name}`
