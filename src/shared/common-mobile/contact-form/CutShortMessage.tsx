import { useState } from 'react'
import { useSelector, useStore } from 'react-redux'
import { useLoadedQuietly } from '@/foundation/useLoaded'
import { isNotSent, UploadStatuses } from '../papers/sending/queue/attempts'
import type { HeldRequest } from '../papers/sending/queue/heldRequest'
import type { WithAttempts } from '../papers/sending/queue/rules'
import { isRunning } from '../papers/sending/queue/running'
import { useIsLoggedIn } from '../session/LoginContext'
import { MESSAGE } from './feature'

/** Canada sends no papers. */
type State = Partial<WithAttempts<HeldRequest>>

const isCutShort = (entry: HeldRequest) =>
  entry.kind === MESSAGE && entry.status !== UploadStatuses.Succeed && !isNotSent(entry) && !isRunning(entry)

/** The app was ended while it sent a message to the support. Who doesn't open the form again would think that it has gone. */
export function CutShortMessage() {
  const { isLoggedIn } = useIsLoggedIn()
  const store = useStore<State>()
  // Read at once: the first screen that shows what waits marks it as not sent.
  const [id] = useState(() => store.getState().fileUploads?.find(isCutShort)?.id)
  const entry = useSelector(({ fileUploads }: State) => fileUploads?.find((one) => one.id === id))
  return isLoggedIn && entry ? <Loaded entry={entry} /> : null
}

function Loaded({ entry }: { entry: HeldRequest }) {
  const loaded = useLoadedQuietly(() => import('./TellCutShort'))
  return loaded && <loaded.default entry={entry} />
}
