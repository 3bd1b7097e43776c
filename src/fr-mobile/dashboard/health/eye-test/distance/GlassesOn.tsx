/*
 * Lays a pair of drawn glasses over the character and lets them drop into place and rise again in
 * an endless loop. Both drawings have the same size and the glasses are offset to match the
 * padding, so they meet the eyes.
 */
import { colors, MotionView, Plimsy, Box, type MotionStyle } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'

/**
 * Shared by character and glasses: changing it for one alone would move the lenses off the eyes.
 */
const SIZE = 200
// In the character's own measures, round both of its eyes.
const GLASSES =
  'M26 50a10 10 0 1 0 20 0a10 10 0 1 0-20 0M54 50a10 10 0 1 0 20 0a10 10 0 1 0-20 0M46 48Q50 45 54 48M26 48L18 45M74 48L82 45'

const away = { opacity: 0, transform: [{ translateY: -60 }] }
const worn = { opacity: 1, transform: [{ translateY: 0 }] }
/**
 * Of the four seconds, one goes on fading in and dropping, 2.4 on wearing them, and 0.6 on taking
 * them off.
 */
const puttingOn: MotionStyle = {
  animationName: { from: away, '25%': worn, '85%': worn, to: away },
  animationDuration: 4000,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
}

/** The character puts its glasses on, again and again. */
export function GlassesOn() {
  return (
    <Box
      aria-hidden
      sx={{ width: '100%', paddingVertical: '$px24', alignItems: 'center', backgroundColor: 'action50' }}
    >
      <Plimsy color="white" size={SIZE} />
      <MotionView style={[{ position: 'absolute', top: 24 }, puttingOn]}>
        <Svg width={SIZE} height={SIZE} viewBox="0 0 100 100">
          <Path d={GLASSES} fill="none" stroke={colors.action500} strokeWidth={3.5} strokeLinecap="round" />
        </Svg>
      </MotionView>
    </Box>
  )
}
