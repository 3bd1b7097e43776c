/*
 * Keeps its children mounted but unseen and out of reach while the step is 'loading', then shows
 * them. In the meantime an unseen press area can lie over them and catch presses.
 */
import type { ReactNode } from 'react'
import { Box, MotionView, PressArea, type MotionStyle } from '@/design-system'
import { Shield } from '@/features/programs/frame/Shield'
import { outOfReach } from '@/shared/common-mobile/landing/outOfReach'
import type { ComputationStep } from './computation'

/**
 * Starts 24 above its place and slides down.
 */
const appearing: MotionStyle = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: -24 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: 300,
  animationTimingFunction: 'ease-out',
}

interface Props {
  step: ComputationStep
  /** A press on what isn't seen yet. */
  onPressHidden?(): void
  children: ReactNode
}

/** Comes into sight once the scores are worked out. */
export function Revealing({ step, onPressHidden, children }: Props) {
  // 'revealing' and 'done' both show the children, the first with the animation. A jump from
  // 'loading' to 'done' shows them at once.
  const isHidden = step === 'loading'
  return (
    <Shield>
      <MotionView style={[{ opacity: isHidden ? 0 : 1 }, step === 'revealing' && appearing]}>
        <Box {...outOfReach(isHidden)}>{children}</Box>
        {isHidden && onPressHidden && (
          <PressArea
            aria-hidden
            tabIndex={-1}
            role={null}
            sx={{ position: 'absolute', inset: 0 }}
            onPress={onPressHidden}
          />
        )}
      </MotionView>
    </Shield>
  )
}
