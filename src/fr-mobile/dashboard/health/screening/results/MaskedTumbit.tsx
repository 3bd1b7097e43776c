/*
 * Shows the character of a result page behind a rounded edge, in one of a few named poses. The
 * pose gives the expression and, where it has one, an emoji at the character's side. The movement
 * belongs to the inner view, so the arc itself stays still.
 */
import { Box, Emoji, MotionView, Plimsy, type MotionStyle } from '@/design-system'
import { RoundedView } from '@/shared/common-mobile/screens/RoundedView'
import type { Pose } from '../questions/TransitionTumbit'

const poses = {
  heart: { expression: 'love', emoji: '🫶' },
  phone: { expression: 'happy', emoji: '📱' },
  thinking: { expression: 'think' },
  thumbUp: { expression: 'happy', emoji: '👍' },
} satisfies Record<string, Pose>

/**
 * The backwards fill applies the first frame during the delay, so the character stays invisible
 * for 400 ms and has risen at 700 ms. Without it, the character would show at its final place and
 * then jump down.
 */
const rising: MotionStyle = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: 48 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: 300,
  animationDelay: 400,
  animationFillMode: 'backwards',
  animationTimingFunction: 'ease-out',
}

/**
 * Derived from the table, so a pose added there can be used by the pages at once.
 */
export type Tumbit = keyof typeof poses

/** The character, which rises from behind an arc. */
export function MaskedTumbit({ tumbit }: { tumbit: Tumbit }) {
  const { expression, emoji }: Pose = poses[tumbit]
  return (
    <RoundedView aria-hidden roundedHeight={24} direction="top">
      <MotionView style={[{ alignSelf: 'center' }, rising]}>
        <Plimsy expression={expression} size={112} />
        {emoji && (
          <Box sx={{ position: 'absolute', right: -28, bottom: 36 }}>
            <Emoji visual={emoji} size="size40" />
          </Box>
        )}
      </MotionView>
    </RoundedView>
  )
}
