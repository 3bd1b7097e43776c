/*
 * Draws the character as SVG from the path strings in `character.ts`. `Plimsy` puts a body and its
 * outline on the canvas and then lays `Face` over them, while `TumbitFace` shows the same face
 * cropped, with no body. Colour, body and expression are names that go through `lookUp`, and an
 * unknown or absent one gives green, `plimsy` or `happy` instead of an error.
 */
import { G, Path, Svg } from '@/platform/Svg'
import { Box, type BoxProps } from '../box/Box'
import { colors } from '../tokens/colors'
import type { PictureSize } from '../tokens/sizes'
import type { Space } from '../tokens/tokens'
import { bodies, cheeks, expressions, type Expression, type PlimsyVisual, type Shape } from './character'
import { edgeOf, lookUp } from './lookUp'

/**
 * `body` fills the silhouette, `line` draws its outline and tints the cheeks, and `face` colours
 * the eyes and mouth.
 */
const palettes = {
  green: { body: colors.positive300, line: colors.positive500, face: colors.positive900 },
  red: { body: colors.negative300, line: colors.negative500, face: colors.negative900 },
  blue: { body: colors.blue100, line: colors.blue500, face: colors.blue900 },
  indigo: { body: colors.action100, line: colors.action300, face: colors.action900 },
  orange: { body: colors.warning100, line: colors.warning300, face: colors.warning900 },
  pink: { body: colors.pink100, line: colors.pink300, face: colors.pink900 },
  white: { body: colors.white, line: colors.grey200, face: colors.grey800 },
}
export type PlimsyColor = keyof typeof palettes

const paletteOf = (color?: PlimsyColor) => lookUp(palettes, color) ?? palettes.green
const pen = { strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' } as const

interface FaceProps {
  color?: PlimsyColor
  /** Happy, unless given. "blink" shuts the eyes; "sad" is sorry. */
  expression?: Expression
}

function Face({ color, expression }: FaceProps) {
  const { line, face } = paletteOf(color)
  const features: Shape[] = lookUp(expressions, expression) ?? expressions.happy
  // Joins one part of all the features into a single path. "winking" gives one fill, the open eye,
  // and one stroke, the shut eye followed by the smile. This works because each piece starts with
  // an absolute `M`; a relative start would be placed from the end of the piece before it. An
  // empty result draws no path.
  const path = (part: keyof Shape) => features.map((feature) => feature[part] ?? '').join('')
  return (
    <>
      <Path d={cheeks} fill={line} opacity={0.55} />
      {path('fill') ? <Path d={path('fill')} fill={face} /> : null}
      {path('stroke') ? <Path d={path('stroke')} fill="none" stroke={face} {...pen} /> : null}
    </>
  )
}

export interface PlimsyProps extends FaceProps, Pick<BoxProps, 'sx' | 'style' | 'testID'> {
  visual?: PlimsyVisual
  size?: Space | PictureSize
}

/** The character. It shows feeling, not facts, so screen readers skip it. */
export function Plimsy({ visual, color, expression, size = '$px48', sx, ...rest }: PlimsyProps) {
  const palette = paletteOf(color)
  const body = lookUp<Shape>(bodies, visual) ?? bodies.plimsy
  // "$px48" becomes 48. The viewBox stays at 100, so the lines scale along: a pen of 3 is about
  // 1.4 pixels wide here.
  const edge = edgeOf(size)
  return (
    <Box aria-hidden {...rest} sx={{ width: edge, height: edge, ...sx }}>
      <Svg width={edge} height={edge} viewBox="0 0 100 100">
        <G stroke={palette.line} {...pen}>
          <Path d={body.fill} fill={palette.body} />
          {'stroke' in body && <Path d={body.stroke} fill="none" />}
        </G>
        <Face color={color} expression={expression} />
      </Svg>
    </Box>
  )
}

export interface TumbitFaceProps extends FaceProps {
  width?: number
  height?: number
}

/** The character's face alone, without its body. */
export function TumbitFace({ width = 40, height = width, ...face }: TumbitFaceProps) {
  // The viewBox crops the canvas to x 16–84 and y 30–82, which holds the cheeks and the features.
  // It is wider than high, so in a square of 40 the width sets the scale, 40 / 68 or about 0.59.
  return (
    <Svg aria-hidden width={width} height={height} viewBox="16 30 68 52">
      <Face {...face} />
    </Svg>
  )
}
