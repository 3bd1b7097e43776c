/*
 * Turns a list of valued entries into a bar of coloured segments with a legend below it. The
 * values are summed first, and an entry's share of that sum sets the width of its segment, and of
 * its legend column too when `legendMinWidth` is "barWidth". Entries of zero or less get no
 * segment but keep their place in the legend. Fill paints segments and swatches alike, so an entry
 * has the same colour in both.
 */
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native'
import { Box } from '../../box/Box'
import { Spacer } from '../../box/Spacer'
import type { Sx } from '../../box/sx'
import { lookUp } from '../../pictures/lookUp'
import { colors, type ColorName } from '../../tokens/colors'
import { sizes, type TextSize } from '../../tokens/sizes'
import { BaseText } from '../../typography/BaseText'
import { Button } from '../buttons/Button'
import { Gradient, type GradientProps } from './Gradient'

interface Entry {
  value: number
  color: ColorName | GradientProps['variant']
  label: string
  /**
   * The swatch stands beside the caption, so an entry without one shows its label alone. Only
   * undefined counts as none: a caption of 0 is shown.
   */
  caption?: string | number
}

export interface DistributionLineChartProps {
  entries: readonly Entry[]
  /** Of each column, in pixels. With "barWidth" a column takes the same share as its segment. */
  legendMinWidth?: number | 'barWidth'
  /**
   * The right margin of each column, in addition to the gap between columns.
   */
  legendMargin?: number
  legendSize?: TextSize
  /** Between the bar and its legend, in units of `baseNumber`. */
  legendSpacing?: number
  barHeight?: DimensionValue
  /** Of the swatches in the legend. */
  blockStyle?: StyleProp<ViewStyle>
  /**
   * The button appears only when both this and `onClickCTA` are given.
   */
  titleCTA?: string
  onClickCTA?: () => void
}

/**
 * Its height is also the default height of the bar, so a change here alters both.
 */
const swatch = { height: 12, width: 12, ...sizes.borderRadius.size4 }
/**
 * Shared by the segments and the legend's columns, so that both rows are spaced alike in the
 * "barWidth" layout.
 */
const GAP = 2

function Fill({ color, style }: Pick<Entry, 'color'> & { style: StyleProp<ViewStyle> }) {
  // A name found among the colours gives a flat box. Anything else must be a gradient, since Entry
  // allows no third kind, and that is what the cast below relies on.
  const plain = lookUp(colors, color)
  if (plain) return <Box style={[{ backgroundColor: plain }, style]} />
  return <Gradient variant={color as GradientProps['variant']} style={style} />
}

/** One bar in coloured parts. Screen readers skip it: the legend says the same in words. */
export function DistributionLineChart({
  entries,
  legendMinWidth = 204,
  legendMargin = 24,
  legendSize = 'size12',
  legendSpacing = 4,
  barHeight = swatch.height,
  blockStyle = swatch,
  titleCTA,
  onClickCTA,
}: DistributionLineChartProps) {
  const total = entries.reduce((sum, { value }) => sum + value, 0)
  // Values of 60 and 40 give "60%" and "40%". A total of 0 stops at the `&&` and gives "0%" rather
  // than dividing by zero.
  const shareOf = ({ value }: Entry) => `${total && (100 * value) / total}%` as const
  const isBelowBar = legendMinWidth === 'barWidth'
  // As wide as the segment, the columns may shrink, because shares that add up to 100% leave no
  // room for gaps and margins. Otherwise a column has a fixed minimum, and the row wraps when the
  // columns no longer fit.
  const column = (entry: Entry): Sx =>
    isBelowBar
      ? { flexBasis: shareOf(entry), flexShrink: 1, minWidth: 'auto', alignItems: 'center' }
      : { minWidth: legendMinWidth, maxWidth: '100%' }

  return (
    <Box>
      <Box aria-hidden testID="distribution-bar" sx={{ flexDirection: 'row', gap: GAP }}>
        {entries.map(
          (entry, index) =>
            entry.value > 0 && (
              <Box key={index} sx={{ flexBasis: shareOf(entry), flexShrink: 1, minWidth: '1%' }}>
                <Fill color={entry.color} style={[{ height: barHeight }, sizes.borderRadius.size4]} />
              </Box>
            ),
        )}
      </Box>
      <Spacer units={legendSpacing} />
      <Box sx={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', rowGap: '$px12' }}>
        <Box
          role="list"
          sx={{
            flexDirection: 'row',
            flexWrap: isBelowBar ? 'nowrap' : 'wrap',
            flexGrow: 1,
            flexShrink: 1,
            columnGap: GAP,
            rowGap: '$px12',
          }}
        >
          {entries.map((entry, index) => (
            <Box key={index} role="listitem" sx={column(entry)} style={{ marginRight: legendMargin }}>
              <BaseText size={legendSize} color="grey700" align={isBelowBar ? 'center' : undefined}>
                {entry.label}
              </BaseText>
              {entry.caption !== undefined && (
                <Box sx={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
                  <Fill color={entry.color} style={blockStyle} />
                  <BaseText size="size18" sx={{ flexShrink: 1 }}>
                    {entry.caption}
                  </BaseText>
                </Box>
              )}
            </Box>
          ))}
        </Box>
        {titleCTA && onClickCTA ? (
          <Button size="xs" variant="secondary" onClick={onClickCTA} sx={{ marginLeft: 'auto' }}>
            {titleCTA}
          </Button>
        ) : null}
      </Box>
    </Box>
  )
}
