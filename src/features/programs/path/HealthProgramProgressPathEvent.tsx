import type { ProgressPathEventStatus } from '@/shared/common-mobile/progress-path/statuses'
import { ProgressPathEvent } from '@/shared/common-mobile/progress-path/ProgressPathEvent'
import { getEventEmoji, type EventKind } from './eventKinds'

interface Props {
  event: EventKind
  status: ProgressPathEventStatus
  onPress?(): void
}

/** The tile of what comes after a day. */
export const HealthProgramProgressPathEvent = ({ event, ...rest }: Props) => (
  <ProgressPathEvent {...rest} emoji={getEventEmoji(event)} />
)
