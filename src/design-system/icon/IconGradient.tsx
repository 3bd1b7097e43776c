import { Defs, LinearGradient, Stop } from '@/platform/Svg'
import { resolveGradient, type GradientName } from '../tokens/gradients'

interface IconGradientProps {
  variant: GradientName | (string & {})
  /** The variant's name, unless given. */
  id?: string
}

/** Goes inside an `Svg`, whose shapes can then be painted with `url(#green-to-blue)`. */
export function IconGradient({ variant, id = variant }: IconGradientProps) {
  const gradient = resolveGradient(variant)
  if (!gradient) return null
  return (
    <Defs>
      <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
        <Stop offset={0} stopColor={gradient.from} />
        <Stop offset={1} stopColor={gradient.to} />
      </LinearGradient>
    </Defs>
  )
}
