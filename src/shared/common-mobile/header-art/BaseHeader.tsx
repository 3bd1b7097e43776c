import { useWindowDimensions } from 'react-native'
import { Path, Svg } from '@/platform/Svg'
import { Box, Emoji, Motion, Plimsy, Screen, type Expression, type ScreenGradientName } from '@/design-system'
import type { FloatingImage } from './floatingImages'
import { toWindowY } from './toWindow'

export interface FloatingItem {
  /** In points of the window: see `toWindowX` and `toWindowY`. */
  top: number
  left: number
  image: FloatingImage
  amplitudeFactor?: number
  /** The white ground cuts it off. */
  layer?: 'belowMask'
  rotation?: `${number}deg`
}

export interface BaseHeaderProps {
  tumbit?: Expression
  floatingItems?: readonly FloatingItem[]
  gradientVariant?: ScreenGradientName
  /** Where the white ground begins, on the design's frame. */
  height?: number
  hasRays?: boolean
}

export const HEADER_HEIGHT = 387
/** How far the ground's edge falls towards the sides. */
const CURVE = 32
const RAYS = 12

/** The character among floating pictures, behind a whole screen: the first child of a `Screen.Container`. */
export function BaseHeader(props: BaseHeaderProps) {
  const { tumbit, floatingItems = [], gradientVariant = 'indigo-to-pink-fullscreen', hasRays } = props
  const { width, height } = useWindowDimensions()
  const ground = toWindowY(props.height ?? HEADER_HEIGHT)
  const size = Math.min(148, ground * 0.4)
  const centre = { x: width / 2, y: ground * 0.62 }
  const mask = `M0 ${ground + CURVE}Q${centre.x} ${ground - CURVE} ${width} ${ground + CURVE}V${height}H0z`

  const floating = (layer: FloatingItem['layer']) =>
    floatingItems.map((item, index) => item.layer === layer && <Floating key={index} {...item} />)
  const drawing = (path: string, opacity = 1) => (
    <Svg width={width} height={height} style={{ position: 'absolute' }}>
      <Path d={path} fill="white" opacity={opacity} />
    </Svg>
  )

  return (
    <Box aria-hidden style={{ position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' }}>
      <Screen.Gradient variant={gradientVariant} />
      {hasRays && drawing(rays(centre, width + height), 0.25)}
      {floating('belowMask')}
      {drawing(mask)}
      {floating(undefined)}
      <Motion.Floating
        containerStyle={{ position: 'absolute', top: centre.y - size / 2, alignSelf: 'center' }}
      >
        <Plimsy size={size} expression={tumbit} />
      </Motion.Floating>
    </Box>
  )
}

function Floating({ top, left, image, amplitudeFactor = 1, rotation = '0deg' }: FloatingItem) {
  return (
    <Motion.Floating
      containerStyle={{ position: 'absolute', top, left }}
      amplitudeX={2 * amplitudeFactor}
      amplitudeY={6 * amplitudeFactor}
    >
      <Emoji visual={image.emoji} size={image.size} style={{ transform: [{ rotate: rotation }] }} />
    </Motion.Floating>
  )
}

function rays({ x, y }: { x: number; y: number }, length: number) {
  const tip = (step: number) => {
    const angle = (step * Math.PI) / RAYS
    return `${x + length * Math.cos(angle)} ${y + length * Math.sin(angle)}`
  }
  return Array.from({ length: RAYS }, (_, ray) => `M${x} ${y}L${tip(2 * ray)}L${tip(2 * ray + 1)}z`).join('')
}
