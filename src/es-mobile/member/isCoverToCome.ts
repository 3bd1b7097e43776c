import { hasStarted } from '@/foundation/dates'

/** Whether the cover is known to begin later. Without a day from the server it counts as running. */
export const isCoverToCome = (start: string | null | undefined, today: string): start is string =>
  typeof start === 'string' && !hasStarted(start, today)
