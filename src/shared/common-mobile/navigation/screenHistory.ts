import { onSignOut } from '@/shared/foundation/signOut'

interface Visit {
  name: string
  params?: object
}

const history: Visit[] = []

onSignOut(() => (history.length = 0))

export const rememberScreen = (visit: Visit) => void history.unshift(visit)

/** Newest first. A screen that loads on its first opening already finds itself at the front. */
export const getScreenHistory = (): readonly Visit[] => history
