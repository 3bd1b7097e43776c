import { useRef, useState } from 'react'
import { useHealthPricingInputsQuery, type CostsSource } from '@/api-sdk/fr/insurance/healthPricing'
import { Box, scrollToOffset, useReducedMotion, useScreenContext } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useFrNavigation } from '../../../typed'
import { TotalCostContainer } from '../breakdown/TotalCostContainer'
import { CostSimulator } from './CostSimulator'
import type { SimulationParameters } from './simulatorFields'

interface Props {
  costsSource: CostsSource
  /** "yyyy-mm-dd": the day whose prices are shown. */
  referenceDate: string
}

/**
 * The form, and below it what the member pays now or would pay after the last simulation, which scrolls into view.
 * The parent stands at the top of its screen.
 */
export function CostSimulatorContainer({ costsSource, referenceDate }: Props) {
  const navigation = useFrNavigation()
  const inputs = useHealthPricingInputsQuery(costsSource, referenceDate)
  const [parameters, setParameters] = useState<SimulationParameters>()
  const { scrollRef } = useScreenContext()
  const isStill = useReducedMotion()
  const formEnd = useRef(0)
  if (!inputs.data) return <PendingSection queries={[inputs]} />

  const { bundleVersion, inputs: fields } = inputs.data
  return (
    <>
      {/* A browser tells of a new height, but not of a new place: so the form is measured, not the result. */}
      <Box onLayout={({ nativeEvent: { layout } }) => void (formEnd.current = layout.y + layout.height)}>
        <CostSimulator
          // It begins with the present family, which an older answer may not know yet.
          key={JSON.stringify(fields)}
          fields={fields}
          onSubmit={(simulated) => {
            setParameters(simulated)
            scrollToOffset(scrollRef, formEnd.current, !isStill)
          }}
          onCompareOptions={() => navigation.navigate('SubscribeOptionCompareCoverage', { bundleVersion })}
        />
      </Box>
      <TotalCostContainer
        costsSource={costsSource}
        referenceDate={referenceDate}
        simulationParameters={parameters}
      />
    </>
  )
}
