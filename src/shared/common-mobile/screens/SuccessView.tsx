import { useEffect, useEffectEvent } from 'react'
import { Path, Svg } from '@/platform/Svg'
import { Box, colors, easeOut, MotionView, type MotionStyle } from '@/design-system'

const DURATION = 1200
const disc = { position: 'absolute', width: 112, height: 112, borderRadius: 56 } as const
const scaled = (scale: number, opacity: number) => ({ transform: [{ scale }], opacity })

const ripple: MotionStyle = {
  ...disc,
  opacity: 0,
  backgroundColor: colors.positive300,
  animationName: { from: scaled(0.6, 1), to: scaled(1.8, 0) },
  animationDuration: DURATION,
  animationTimingFunction: easeOut,
}
const badge: MotionStyle = {
  ...disc,
  backgroundColor: colors.positive500,
  animationName: { from: scaled(0, 0), '60%': scaled(1.1, 1), to: scaled(1, 1) },
  animationDuration: DURATION / 2,
  animationTimingFunction: easeOut,
}

/** Plays once. With reduced motion it stands still for as long, so that the words around it can be read. */
export function SuccessView({ onAnimationFinish }: { onAnimationFinish?(): void }) {
  const finish = useEffectEvent(() => onAnimationFinish?.())
  useEffect(() => {
    const timer = setTimeout(finish, DURATION)
    return () => clearTimeout(timer)
  }, [])

  return (
    <Box aria-hidden sx={{ width: '100%', height: 208, alignItems: 'center', justifyContent: 'center' }}>
      <MotionView style={ripple} />
      <MotionView style={badge}>
        <Svg width={112} height={112} fill="none">
          <Path
            d="M35 58l15 15 28-31"
            stroke={colors.white}
            strokeWidth={8}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </MotionView>
    </Box>
  )
}
