import { Logger } from '@/foundation/logger'
import { MEMBER_PARTICIPANT_TYPE } from './meeting/streamNames'
import { useVideoContext } from './VideoContext'

/** Every line says which call it is about. */
export function useVideoLog() {
  const { bookingSessionId, opentokSessionId } = useVideoContext()
  const call = { bookingSessionId, opentokSessionId, participantType: MEMBER_PARTICIPANT_TYPE }
  return {
    info: (message: string, more?: object) => Logger.info(message, { ...call, ...more }),
    error: (message: string, error: unknown) => Logger.error(message, { error, ...call }),
  }
}
