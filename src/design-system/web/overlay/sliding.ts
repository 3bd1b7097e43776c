import type { ViewStyle } from 'react-native'
import type { MotionStyle } from '../../motion/motionStyle'
import { useLingering } from '../../motion/useLingering'

/** Longer than any overlay takes to slide away. */
const LEAVING = 500

/** Whether an overlay still has its content, which leaves a while after it has begun to close. */
export const useIsThere = (isOpen: boolean) => useLingering(isOpen, LEAVING)

/** Slides from where it rests to its place and back. At rest it can be neither seen nor reached. */
export const sliding = (isOpen: boolean, rest: ViewStyle['transform'], milliseconds: number): MotionStyle =>
  isOpen
    ? // It shows at once, since nothing unseen takes the focus.
      { transform: [], transitionProperty: 'transform', transitionDuration: milliseconds }
    : {
        ...({ visibility: 'hidden' } as ViewStyle),
        transform: rest,
        transitionDuration: milliseconds,
        transitionTimingFunction: 'ease-out',
      }
