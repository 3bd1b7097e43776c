import { useId } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { Path, Svg } from '@/platform/Svg'
import { Box, type BoxProps } from '../box/Box'
import { edgeOf, lookUp } from '../pictures/lookUp'
import { colors } from '../tokens/colors'
import { resolveGradient, type GradientName } from '../tokens/gradients'
import { resolveColor, type Color } from '../tokens/resolveColor'
import type { PictureSize } from '../tokens/sizes'
import { glyphs, listedName, tabGlyphs, type Glyph, type IconName, type ListedName } from './glyphs'
import { IconGradient } from './IconGradient'
import { useLaterGlyphs } from './useLaterGlyphs'

const defaultColor = colors.grey800
const roles = {
  primary: colors.action500,
  secondary: colors.grey700,
  inherit: Platform.OS === 'web' ? 'currentColor' : defaultColor,
}

export type IconVariant = Color | GradientName | keyof typeof roles

export interface IconProps extends Omit<BoxProps, 'children'> {
  /** A server's name goes through `isIconNameValid`. */
  visual: IconName | null | undefined
  size?: PictureSize | number
  variant?: IconVariant | (string & {})
  /** Holds over `variant`. */
  color?: Color
  /** For the icons of tabs: a plain line, or duotone for the chosen one. Other icons stay as they are. */
  weight?: 'line' | 'duotone'
}

/** An icon that still loads is an empty drawing, so it keeps its place. */
function useGlyph(name: ListedName, weight: IconProps['weight']): Glyph {
  const glyph = (weight && tabGlyphs[name]) ?? glyphs[name]
  const laterGlyphs = useLaterGlyphs(!glyph)
  return glyph ?? laterGlyphs?.[name] ?? { line: '' }
}

/** Screen readers skip an icon unless it has an `aria-label`, which one with `onPress` needs. */
export function Icon({ visual, size = 'size24', variant, color, weight, ...box }: IconProps) {
  // A browser can't paint with a gradient that stands in a hidden screen, so each icon has its own.
  const gradientId = `icon${useId().replace(/\W/g, '')}`
  const icon = listedName(visual || 'None')
  const glyph = useGlyph(icon, weight)
  if (icon === 'None') return null

  const name = color ?? variant ?? ''
  const isGradient = resolveGradient(name) !== undefined
  const paint = isGradient
    ? `url(#${gradientId})`
    : (lookUp(roles, name) ?? resolveColor(name) ?? defaultColor)
  const edge = edgeOf(size)

  const drawing = (
    <Svg
      aria-hidden
      width={edge}
      height={edge}
      viewBox={glyph.drawnAs ? '0 0 100 100' : '0 0 256 256'}
      style={styles.drawing}
    >
      {isGradient && <IconGradient variant={name} id={gradientId} />}
      {glyph.tint && weight !== 'line' && <Path d={glyph.tint} fill={paint} opacity={0.2} />}
      {glyph.drawnAs === 'stroke' ? (
        <Path
          d={glyph.line}
          fill="none"
          stroke={paint}
          strokeWidth={6.25}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ) : (
        <Path d={glyph.line} fill={paint} fillRule={glyph.drawnAs === 'cutOut' ? 'evenodd' : 'nonzero'} />
      )}
    </Svg>
  )
  // Long lists are full of icons: a plain one goes without a view around it.
  if (Object.values(box).every((value) => value === undefined)) return drawing

  const isPicture = box['aria-label'] !== undefined && !box.onPress
  return (
    <Box
      {...(isPicture && { role: 'img', accessible: true })}
      {...box}
      sx={{ width: edge, height: edge, ...box.sx }}
    >
      {drawing}
    </Box>
  )
}

const styles = StyleSheet.create({ drawing: { flexShrink: 0, pointerEvents: 'none' } })
