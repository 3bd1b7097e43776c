import type { ReactNode } from 'react'
import { MotionView } from '@/design-system'
import { LEAVING } from './useLeavingLines'

interface Props {
  isLeaving: boolean
  children: ReactNode
}

/** Fades out towards the left. */
export const CartRemovalAwareWrapper = ({ isLeaving, children }: Props) => (
  <MotionView
    aria-hidden={isLeaving}
    style={{
      opacity: isLeaving ? 0 : 1,
      transform: [{ translateX: isLeaving ? -40 : 0 }],
      pointerEvents: isLeaving ? 'none' : 'auto',
      transitionProperty: ['opacity', 'transform'],
      transitionDuration: LEAVING,
      transitionTimingFunction: 'ease-out',
    }}
  >
    {children}
  </MotionView>
)
