import type { ChartDataset, TooltipItem } from 'chart.js'
import { resolveColor, type Color } from '../../tokens/resolveColor'

export interface LineSeries {
  label: string
  /** One for each position. */
  values: number[]
  backgroundColor?: Color
  borderColor?: Color
  borderWidth?: number
  pointRadius?: number
}

const fills: Color[] = ['positive100', 'pink', 'action300']
const lines: Color[] = ['positive700', 'pink700', 'action']

/** What is stacked grows from the bottom, so the first series of the caller is drawn last and ends on top. */
const drawnOrder = <Item>(items: readonly Item[], isStacked: boolean) =>
  isStacked ? [...items].reverse() : items

export function toDatasets(series: readonly LineSeries[], isStacked: boolean): ChartDataset<'line'>[] {
  const colorAt = (colors: Color[], index: number) => drawnOrder(colors, isStacked)[index % colors.length]
  return drawnOrder(series, isStacked).map((one, index) => ({
    label: one.label,
    data: one.values,
    backgroundColor: resolveColor(one.backgroundColor ?? colorAt(fills, index)),
    borderColor: resolveColor(one.borderColor ?? colorAt(lines, index)),
    borderWidth: one.borderWidth || 2,
    pointRadius: one.pointRadius ?? 0,
    fill: true,
  }))
}

type Place = Pick<TooltipItem<'line'>, 'datasetIndex'>

/** Lists them in the caller's order. */
export const inCallersOrder = (isStacked: boolean) => (a: Place, b: Place) =>
  isStacked ? b.datasetIndex - a.datasetIndex : a.datasetIndex - b.datasetIndex
