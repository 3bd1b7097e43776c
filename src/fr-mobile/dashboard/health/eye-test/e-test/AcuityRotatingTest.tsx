import type { ReactNode } from 'react'
import { useT } from '../../../../typed'
import { ListeningPage } from '../interludes/ListeningPage'
import { AcuityRotatingTestOptotype } from './AcuityRotatingTestOptotype'
import type { Attempt } from './eyeRule'

const SECONDS_TO_ANSWER = 4

interface Props extends Attempt {
  /** Gets the recording's local address. */
  onSetComplete(uri: string): void
  /** Over the E. */
  children?: ReactNode
}

/** Shows one E, and records what the member says of it. */
export function AcuityRotatingTest({ direction, size, onSetComplete, children }: Props) {
  const t = useT()
  // Its name doesn't give the answer away.
  const label = t('eyecare:testFlow.letterE')
  return (
    <ListeningPage
      seconds={SECONDS_TO_ANSWER}
      onRecorded={onSetComplete}
      optotype={<AcuityRotatingTestOptotype direction={direction} size={size} label={label} />}
    >
      {children}
    </ListeningPage>
  )
}
