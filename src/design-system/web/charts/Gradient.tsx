/*
 * Paints CSS gradients on a Box, and passes a gradient's name on to an Icon for the character. The
 * table of backgrounds is computed once, when the module loads, from the same stops that are kept
 * as SVG offsets, so a gradient added there needs no entry here.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Box } from '../../box/Box'
import { Icon, type IconProps } from '../../icon/Icon'
import { lookUp } from '../../pictures/lookUp'
import { gradientsAsSVGOffsets, type GradientName, type ScreenGradientName } from '../../tokens/gradients'
import { gradientStyle } from '../../tokens/gradientStyle'
import { withCss, type Css } from '../css/withCss'

type GradientVariant = GradientName | ScreenGradientName

export const gradientsAsCSSBackgrounds = Object.fromEntries(
  Object.entries(gradientsAsSVGOffsets).map(([name, stops]) => {
    // Offsets are fractions and CSS wants percentages: 0.5 becomes "50%". With no direction given,
    // a linear gradient runs from top to bottom.
    const colors = stops.map(({ offset, color }) => `${color} ${100 * offset}%`)
    return [name, gradientStyle(`linear-gradient(${colors.join(', ')})`)]
  }),
) as Record<GradientVariant, ViewStyle>

export interface GradientProps {
  variant: GradientVariant
  style?: StyleProp<ViewStyle>
  css?: Css
  className?: string
  children?: ReactNode
}

/** A block painted from top to bottom. */
export const Gradient = ({ variant, style, css, className, children }: GradientProps) => (
  <Box style={[lookUp(gradientsAsCSSBackgrounds, variant), style, withCss(css, className)]}>{children}</Box>
)

/** The character's outline, painted likewise. */
export const GradientZora = (props: Pick<IconProps, 'size' | 'aria-label'> & { variant: GradientName }) => (
  <Icon visual="KivoZoraOpenMouth" {...props} />
)
