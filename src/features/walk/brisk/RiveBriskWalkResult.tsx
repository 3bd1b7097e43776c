import { colors, HStack, MotionView, type MotionStyle } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'
import { useT } from '../typed'
import type { BriskScore } from './briskResult'

const STAR = 'M12 2l3.1 6.3 6.9 1-5 4.9 1.2 6.9-6.2-3.3-6.2 3.3L7 14.2 2 9.3l6.9-1z'
const SIZES = [72, 104, 72]
const STEP_MS = 250

const landing = (index: number): MotionStyle => ({
  animationName: { from: { opacity: 0, transform: [{ scale: 0 }] }, '70%': { transform: [{ scale: 1.2 }] } },
  animationDuration: 400,
  animationDelay: index * STEP_MS,
  animationFillMode: 'backwards',
})

/** A star for each goal that was reached, one after the other. */
export function RiveBriskWalkResult({ score }: { score: BriskScore }) {
  const t = useT()
  return (
    <HStack
      gap="$px8"
      accessible
      role="img"
      aria-label={t('walkingChallenge:brisk.result.goalsReached', { score })}
      sx={{ justifyContent: 'center', alignItems: 'flex-end' }}
    >
      {SIZES.map((size, index) => {
        const isReached = index < score
        return (
          <MotionView key={index} style={isReached && landing(index)}>
            <Svg width={size} height={size} viewBox="0 0 24 24">
              <Path
                d={STAR}
                fill={isReached ? colors.yellow500 : colors.grey100}
                stroke={isReached ? colors.yellow700 : colors.grey200}
                strokeWidth={1}
                strokeLinejoin="round"
              />
            </Svg>
          </MotionView>
        )
      })}
    </HStack>
  )
}
