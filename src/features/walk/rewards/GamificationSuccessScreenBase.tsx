import { useEffect, useState, type ReactNode } from 'react'
import { AccessibilityInfo } from 'react-native'
import {
  BaseText,
  Box,
  ButtonNext,
  Motion,
  MotionView,
  Screen,
  VStack,
  type ColorToken,
  type ScreenGradientName,
} from '@/design-system'
import { useScreenReader } from '@/design-system/screen/useScreenReader'
import { numberWithSpaces } from '../numbers'
import { useT } from '../typed'
import { AnimatedCounter } from './AnimatedCounter'
import { RotatingStar } from './RotatingStar'
import { useCelebration } from './useCelebration'

const MOST_PARTICLES = 100
const PARTICLE_BOX = 60
const STAR = 500

interface Props {
  amount: number
  /** The amount as it is written at last, such as a sum with its currency. */
  amountText?: string
  amountColor: ColorToken
  backgroundGradient: ScreenGradientName
  /** In milliseconds, from the first particle to the end. */
  duration: number
  /** Once, at the end. */
  onComplete(): void
  particleCount: number
  /** Shown before the number, and what flies. 60 × 60. */
  particleNode: ReactNode
  /** Goes on from the number: "150", "berries earned". */
  title: string
  subtitle?: ReactNode
  /** The member ends it by a button, and not the clock. */
  withCTA?: boolean
}

/** Celebrates a number. */
export function GamificationSuccessScreenBase(props: Props) {
  const { amount, amountText, amountColor, backgroundGradient, duration, onComplete } = props
  const { particleCount, particleNode, title, subtitle, withCTA } = props
  const t = useT()
  // Who listens to a page needs their own time for it.
  const isListening = useScreenReader()
  const hasButton = withCTA || isListening
  const { isPlaying, isBackShown, finish } = useCelebration({ duration, onComplete, hasButton })

  const words = `${amountText ?? numberWithSpaces(amount)} ${title}`
  useEffect(() => {
    if (isPlaying) AccessibilityInfo.announceForAccessibility(words)
  }, [isPlaying, words])

  return (
    <Screen.Container style={{ overflow: 'hidden' }}>
      <Screen.Gradient variant={backgroundGradient} />
      <Box sx={{ position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' }}>
        <Screen.Nav leftItem={<LateBackButton isShown={isBackShown || isListening} />} />
      </Box>
      <Box
        aria-hidden
        sx={{ height: '40%', alignItems: 'center', justifyContent: 'flex-end', paddingBottom: '$px16' }}
      >
        <Box sx={{ width: '100%', height: PARTICLE_BOX, alignItems: 'center', justifyContent: 'center' }}>
          <RotatingStar size={STAR} style={{ position: 'absolute', top: (PARTICLE_BOX - STAR) / 2 }} />
          <Box sx={{ position: 'absolute', width: PARTICLE_BOX, height: PARTICLE_BOX }}>
            <Motion.Particles
              direction="360"
              maxDuration={1000}
              count={Math.min(particleCount, MOST_PARTICLES)}
              distanceFactor={15}
              amplitudeFactor={10}
              particleSize={16}
              isChildrenDisplayed={false}
              withHapticFeedback
              playing={isPlaying}
            >
              {particleNode}
            </Motion.Particles>
          </Box>
          {isPlaying ? (
            <AnimatedCounter amount={amount} amountText={amountText} color={amountColor} />
          ) : (
            particleNode
          )}
        </Box>
      </Box>
      <Screen.ScrollView>
        <MotionView
          style={{
            opacity: isPlaying ? 1 : 0,
            transform: [{ translateY: isPlaying ? 0 : 16 }],
            transitionProperty: ['opacity', 'transform'],
            transitionDuration: 300,
          }}
        >
          <VStack
            gap="$px32"
            sx={{ alignItems: 'center', paddingHorizontal: '$px16', paddingBottom: '$px24' }}
          >
            <BaseText
              role="heading"
              aria-level={1}
              aria-label={words}
              weight="medium"
              align="center"
              sx={{ fontSize: 24, lineHeight: 30 }}
            >
              {title}
            </BaseText>
            {typeof subtitle === 'string' ? (
              <BaseText size="$text300" color="$grey700" align="center">
                {subtitle}
              </BaseText>
            ) : (
              subtitle
            )}
          </VStack>
        </MotionView>
      </Screen.ScrollView>
      {hasButton && (
        <Screen.FixedActionArea noShadow backgroundColor="transparent">
          <ButtonNext size="lg" onPress={finish}>
            {t('walkingChallenge:common.continue')}
          </ButtonNext>
        </Screen.FixedActionArea>
      )}
    </Screen.Container>
  )
}

/** Out of the way of the celebration, but the keyboard always reaches it. */
function LateBackButton({ isShown }: { isShown: boolean }) {
  const [hasFocus, setHasFocus] = useState(false)
  const isThere = isShown || hasFocus
  return (
    <MotionView
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={{
        opacity: isThere ? 1 : 0,
        pointerEvents: isThere ? 'auto' : 'none',
        transitionProperty: 'opacity',
        transitionDuration: 200,
      }}
    >
      <Screen.BackButton />
    </MotionView>
  )
}
