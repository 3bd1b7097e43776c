import type { LottieViewProps as PlayerProps } from 'lottie-react-native'
import { lazy, Suspense, type ComponentType } from 'react'
import { Box } from '../box/Box'
import { useReducedMotion } from '../motion/useReducedMotion'
import { edgeOf } from '../pictures/lookUp'
import { resolveColor, type Color } from '../tokens/resolveColor'
import type { Space } from '../tokens/tokens'

// An illustration that can't be loaded leaves its place empty, and the screen standing.
const Player = lazy<ComponentType<PlayerProps>>(() =>
  import('./lottiePlayer').catch(() => ({ default: () => null })),
)

export interface LottieViewProps {
  source?: PlayerProps['source']
  /** Paints every layer, on phones. The browser's player keeps the animation's own colours. */
  color?: Color
  size: Space
}

/** A looping illustration. With reduced motion it stands on its first frame. */
export function LottieView({ source, color, size }: LottieViewProps) {
  const isReduced = useReducedMotion()
  const square = { width: edgeOf(size), height: edgeOf(size) }
  const paint = resolveColor(color)
  return (
    <Box aria-hidden sx={square}>
      {source ? (
        <Suspense>
          <Player
            key={String(isReduced)}
            source={source}
            autoPlay={!isReduced}
            loop
            colorFilters={paint && [{ keypath: '*', color: paint }]}
            style={square}
            webStyle={square}
          />
        </Suspense>
      ) : null}
    </Box>
  )
}
