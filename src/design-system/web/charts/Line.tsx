/*
 * Mounts a Chart.js line chart on a canvas and keeps it in step with the props. One effect creates
 * the chart empty and destroys it on unmount; a second hands it the current data and options. The
 * keyboard handler works on the same instance, held in a ref.
 */
import {
  CategoryScale,
  Chart,
  Filler,
  LinearScale,
  LineController,
  LineElement,
  PointElement,
  Title,
  Tooltip,
  type ChartData,
  type ChartOptions,
} from 'chart.js'
import { useEffect, useRef, type KeyboardEvent, type ReactNode } from 'react'
import { colors } from '../../tokens/colors'
import { fontStyleOf } from '../../tokens/fonts'

// Chart.js draws only with parts that are registered, and this has to happen before the first
// chart is created.
Chart.register(CategoryScale, LinearScale, LineController, LineElement, PointElement, Title, Tooltip, Filler)
Chart.defaults.font.family = fontStyleOf('regular').fontFamily
Chart.defaults.color = colors.grey700

interface LineProps {
  data: ChartData<'line'>
  options: ChartOptions<'line'>
  'aria-label': string
  /** What a screen reader finds in place of the drawing. */
  children: ReactNode
}

/** The arrow keys move from one position to the next, as the pointer does. */
export function Line({ data, options, children, ...rest }: LineProps) {
  const canvas = useRef<HTMLCanvasElement>(null)
  const drawing = useRef<Chart<'line'>>(null)

  useEffect(() => {
    if (!canvas.current) return
    const chart = new Chart(canvas.current, { type: 'line', data: { datasets: [] } })
    drawing.current = chart
    return () => chart.destroy()
  }, [])

  // Without a dependency list this runs after every render. It has to stay below the effect that
  // creates the chart, since effects run in order.
  useEffect(() => {
    const chart = drawing.current
    if (!chart) return
    chart.data = data
    chart.options = options
    chart.update()
  })

  // Marks one position in all datasets and opens the tooltip there. Without an index it clears
  // both, as on blur.
  function point(index?: number) {
    const chart = drawing.current
    if (!chart) return
    const items =
      index === undefined ? [] : chart.data.datasets.map((_, datasetIndex) => ({ datasetIndex, index }))
    chart.setActiveElements(items)
    chart.tooltip?.setActiveElements(items, { x: 0, y: 0 })
    chart.update()
  }

  function followKey(event: KeyboardEvent) {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key]
    const count = data.labels?.length
    if (!step || !count) return
    event.preventDefault()
    // With nothing marked, the right arrow starts at -1 and lands on 0, and the left one starts at
    // `count` and lands on the last position. The clamp below stops at both ends.
    const from = drawing.current?.getActiveElements()[0]?.index ?? (step > 0 ? -1 : count)
    point(Math.min(Math.max(from + step, 0), count - 1))
  }

  return (
    <canvas
      {...rest}
      ref={canvas}
      role="group"
      tabIndex={0}
      onKeyDown={followKey}
      onBlur={() => point()}
      style={{ outlineColor: colors.action500 }}
    >
      {children}
    </canvas>
  )
}
