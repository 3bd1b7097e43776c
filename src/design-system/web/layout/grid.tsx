import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Box } from '../../box/Box'
import { Spacer as FixedSpacer, type SpacerProps as FixedSpacerProps } from '../../box/Spacer'
import type { Sx } from '../../box/sx'
import { breakpoints } from '../../tokens/sizes'
import { useResponsiveBreakpoints } from './useResponsiveBreakpoints'
import type { Breakpoint } from '../css/cssUtils'

type ByBreakpoint<Value> = Value | { [Name in Breakpoint]?: Value }

/** The entry of the widest breakpoint that holds, or else that of the smallest one named. */
function useByBreakpoint<Value extends string | number>(value: ByBreakpoint<Value> | undefined) {
  const isNarrower = useResponsiveBreakpoints()
  if (typeof value !== 'object') return value
  const names = (Object.keys(value) as Breakpoint[]).sort((a, b) => breakpoints[a] - breakpoints[b])
  const name = names.findLast((one) => !isNarrower[one]) ?? names[0]
  return name && value[name]
}

export interface SpacerProps extends Omit<FixedSpacerProps, 'units'> {
  /** In units of `baseNumber`: the same everywhere, or by breakpoint. */
  units?: ByBreakpoint<number>
}

export const Spacer = ({ units, ...rest }: SpacerProps) => (
  <FixedSpacer {...rest} units={useByBreakpoint(units)} />
)

const COLUMNS = 12
const GUTTER = 12

interface RowProps {
  alignItems?: Sx['alignItems']
  noGutters?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A row of the page's twelve columns. */
export const Row = ({ alignItems, noGutters, style, children }: RowProps) => (
  <Box
    sx={{
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems,
      marginHorizontal: noGutters ? 0 : -GUTTER,
    }}
    style={style}
  >
    {children}
  </Box>
)

interface ColProps {
  /** How many of the twelve it takes. "auto" is as wide as its content, and nothing shares what is left. */
  size?: ByBreakpoint<number | 'auto'>
  noGutters?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function Col({ size, noGutters, style, children }: ColProps) {
  const columns = useByBreakpoint(size)
  const share = typeof columns === 'number' ? (`${(100 * columns) / COLUMNS}%` as const) : undefined
  return (
    <Box
      sx={{
        width: share,
        maxWidth: share,
        flexGrow: columns === undefined ? 1 : 0,
        flexBasis: columns === undefined ? 0 : undefined,
        paddingHorizontal: noGutters ? 0 : GUTTER,
      }}
      style={style}
    >
      {children}
    </Box>
  )
}
