import type { ReactNode } from 'react'

/** A scroll view that begins at its end, and stays there while its content grows, unless the member left it. */
export interface ChatScrollProps {
  /** The message that the member is sending: it brings the view back to its end. */
  sendingId?: string
  /** Called while less than `NEAR_START` points lie above. What is then added there moves nothing on screen. */
  onNearStart?(): void
  children: ReactNode
}

export const NEAR_START = 1500
