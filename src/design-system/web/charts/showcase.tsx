/*
 * Shows the charts and gradients with sample data. The distribution chart appears with its default
 * legend and with one as wide as its segments, and the line chart both stacked and side by side.
 */
import { Box } from '../../box/Box'
import { Example } from '../../showcase/Example'
import { DistributionLineChart } from './DistributionLineChart'
import { Gradient, GradientZora } from './Gradient'
import { LineChart } from './LineChart'

/**
 * The values add up to 100, so each is its own percentage. The last entry has no segment, but its
 * label and its caption of 0 still appear in the legend. `as const` keeps the colour names
 * literal, as the type of `entries` demands.
 */
const shares = [
  { value: 1, color: 'pink700', label: 'Left to pay', caption: '€1' },
  { value: 99, color: 'green-to-blue', label: 'Reimbursed', caption: '€99' },
  { value: 0, color: 'warning500', label: 'Waiting for an invoice', caption: 0 },
] as const
const months = ['January', 'February', 'March', 'April', 'May', 'June']
/**
 * One value for each of the six months. Stacked, March is the highest: 25 + 35 + 180 = 240.
 */
const cares = [
  { label: 'Visits', values: [40, 65, 25, 80, 55, 30] },
  { label: 'Medicines', values: [12, 20, 35, 18, 9, 22] },
  { label: 'Glasses', values: [0, 0, 180, 0, 0, 40] },
]
/**
 * Takes strings too, because `formatValue` may be called with either.
 */
const toEuros = (value: number | string) => `€${value}`
/**
 * These gradients have no children, so without a size of their own there would be nothing to see.
 */
const block = { width: 120, height: 80, borderRadius: 16 }

export default function WebChartsShowcase() {
  return (
    <>
      <Example title="DistributionLineChart">
        <DistributionLineChart entries={shares} titleCTA="See details" onClickCTA={() => {}} />
      </Example>
      <Example title="DistributionLineChart: the legend as wide as the bar’s parts">
        <DistributionLineChart
          entries={[
            { value: 60, color: 'action500', label: 'Social Security' },
            { value: 40, color: 'orange-to-purple', label: 'Kivo' },
          ]}
          barHeight={20}
          legendMinWidth="barWidth"
          legendMargin={0}
          legendSpacing={2}
          legendSize="size14"
        />
      </Example>
      <Example title="LineChart">
        <LineChart labels={months} datasets={cares} formatValue={toEuros} height={320} />
      </Example>
      <Example title="LineChart: not stacked">
        <LineChart
          labels={months}
          datasets={cares.slice(0, 2)}
          stacked={false}
          tooltip={{ labelCallback: ({ dataset, parsed }) => `${dataset.label}: €${parsed.y}` }}
          height={240}
        />
      </Example>
      <Example title="Gradient" row>
        <Gradient variant="orange-to-purple" style={block} />
        <Gradient variant="green-to-blue" style={block} />
        <Box>
          <GradientZora variant="pink-to-orange" size={80} />
        </Box>
      </Example>
    </>
  )
}
