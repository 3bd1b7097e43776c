/*
 * Builds the options and datasets for a line chart and hands them to the Line component, which is
 * loaded on demand. The caller's series go through `toDatasets`, which settles their colours and
 * drawing order, while the tooltip sorts them back into the order given. The same numbers are also
 * rendered as a table inside the canvas, for those who can't see the drawing.
 */
import type { ChartOptions, TooltipItem } from 'chart.js'
import { useLoaded } from '@/foundation/useLoaded'
import { Box } from '../../box/Box'
import { useReducedMotion } from '../../motion/useReducedMotion'
import { colors } from '../../tokens/colors'
import { inCallersOrder, toDatasets, type LineSeries } from './series'

/**
 * With an array, each string becomes a line of its own in the tooltip.
 */
type Words = string | string[]

export interface LineChartProps {
  /** The positions, from left to right. */
  labels: string[]
  datasets: LineSeries[]
  /**
   * Goes to the y scale, to `toDatasets` and to the tooltip's sorting. All three must agree, or
   * the tooltip would list the series in reverse.
   */
  stacked?: boolean
  /**
   * Used for the ticks of the y axis and the cells of the table, not for the tooltip, which has
   * its own `labelCallback`.
   */
  formatValue?: (value: number | string) => string | number
  tooltip?: {
    titleCallback?: (items: TooltipItem<'line'>[]) => Words
    beforeBodyCallback?: (items: TooltipItem<'line'>[]) => Words
    labelCallback?: (item: TooltipItem<'line'>) => Words
  }
  /**
   * In pixels. The chart fills this height whatever its width, because `maintainAspectRatio` is
   * off.
   */
  height?: number
}

const tooltipLook = {
  position: 'average',
  caretSize: 0,
  backgroundColor: '#FFF',
  titleColor: colors.grey700,
  titleFont: { size: 12, style: 'normal', weight: 'normal' },
  titleMarginBottom: 12,
  bodyColor: colors.grey900,
  bodyFont: { size: 13 },
  bodySpacing: 12,
  boxPadding: 6,
  padding: 18,
  cornerRadius: 4,
  borderColor: colors.grey300,
  borderWidth: 1,
} as const

/** Several series over the same positions. The pointer, or the arrow keys, show all values of one position. */
export function LineChart({
  labels,
  datasets,
  stacked = true,
  formatValue = (value) => value,
  tooltip = {},
  height = 400,
}: LineChartProps) {
  // Only types are imported from Chart.js above, so the library itself arrives with this import.
  // Until then the box stays empty but already has its full height, and the page doesn't jump.
  const kit = useLoaded(() => import('./Line'))
  const isStill = useReducedMotion()
  const options: ChartOptions<'line'> = {
    maintainAspectRatio: false,
    animation: isStill ? false : { duration: 300 },
    interaction: { mode: 'index', intersect: false },
    scales: {
      x: { grid: { display: false } },
      y: { stacked, ticks: { callback: (value) => `${formatValue(value)}  ` } },
    },
    plugins: {
      // All areas lie below all lines, so none hides another's line.
      filler: { propagate: false, drawTime: 'beforeDatasetsDraw' },
      tooltip: {
        ...tooltipLook,
        itemSort: inCallersOrder(stacked),
        callbacks: {
          title: tooltip.titleCallback,
          beforeBody: tooltip.beforeBodyCallback,
          label: tooltip.labelCallback,
        },
      },
    },
  }
  return (
    <Box sx={{ width: '100%', height }}>
      {kit && (
        <kit.Line
          aria-label={datasets.map(({ label }) => label).join(', ')}
          data={{ labels, datasets: toDatasets(datasets, stacked) }}
          options={options}
        >
          <table>
            <tbody>
              {datasets.map(({ label, values }, row) => (
                <tr key={row}>
                  <th scope="row">{label}</th>
                  {labels.map((position, index) => (
                    <td key={index}>{`${position}: ${formatValue(values[index] ?? '')}`}</td>
                  ))}
                </tr>
              ))}
            </tbody>
          </table>
        </kit.Line>
      )}
    </Box>
  )
}
