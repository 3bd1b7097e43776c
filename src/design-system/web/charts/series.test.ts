/*
 * Checks how series become datasets: the colours they fall back to, the order for stacked and
 * unstacked charts, and the defaults for line width and points.
 */
import { colors } from '../../tokens/colors'
import { inCallersOrder, toDatasets, type LineSeries } from './series'

/**
 * Gives at most four series, as there are four labels.
 */
const series = (count: number): LineSeries[] =>
  ['A', 'B', 'C', 'D'].slice(0, count).map((label) => ({ label, values: [1, 2] }))
const look = (count: number, isStacked: boolean) =>
  toDatasets(series(count), isStacked).map(({ label, backgroundColor, borderColor }) => [
    label,
    backgroundColor,
    borderColor,
  ])

// There are three default colours, so index 3 wraps round to 0.
test('side by side, the fourth series takes the first colours again', () => {
  expect(look(4, false)).toEqual([
    ['A', colors.positive100, colors.positive700],
    ['B', colors.pink, colors.pink700],
    ['C', colors.action300, colors.action],
    ['D', colors.positive100, colors.positive700],
  ])
})

test('stacked series are drawn from the last to the first, and listed in the order given', () => {
  // The colours are reversed along with the series: B, drawn first, takes the last pair, and A the
  // one before it.
  expect(look(2, true)).toEqual([
    ['B', colors.action300, colors.action],
    ['A', colors.pink, colors.pink700],
  ])
  const drawn = [{ datasetIndex: 0 }, { datasetIndex: 1 }]
  expect(drawn.sort(inCallersOrder(true))).toEqual([{ datasetIndex: 1 }, { datasetIndex: 0 }])
})

test('a line is never without width, and has points only when asked for', () => {
  const [plain, own] = toDatasets(
    [
      { label: 'A', values: [], borderWidth: 0 },
      { label: 'B', values: [], borderWidth: 4, pointRadius: 3 },
    ],
    false,
  )
  // A width of 0 counts as not given and becomes 2.
  expect(plain).toMatchObject({ borderWidth: 2, pointRadius: 0 })
  expect(own).toMatchObject({ borderWidth: 4, pointRadius: 3 })
})
