import { useMemo } from 'react'
import type { Id } from '@/api-sdk/core'
import { useBillingDetails, type BillingDetails } from '@/api-sdk/fr/insurance/billingDetails'
import {
  useSimulateHealthCostsQuery,
  type CostsSource,
  type Simulation,
} from '@/api-sdk/fr/insurance/healthPricing'
import { useUserStatesWithPolicyQuery } from '@/api-sdk/fr/insurance/userStates'
import type { SimulatedHealthCosts } from '@/api-sdk/fr/records/costs'
import { Logger } from '@/foundation/logger'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../../../typed'
import { simulatedCostsToCostBreakdown } from './simulatedCostsToCostBreakdown'
import { TotalCost } from './TotalCost'
import { getTotalCost } from './totals'

interface Props {
  costsSource: CostsSource
  /** "yyyy-mm-dd": the day whose prices are shown. */
  referenceDate?: string
  /** Who is priced in place of those who are covered. */
  simulationParameters?: Pick<Simulation, 'beneficiaries' | 'monthlySalaryInCents'>
}

/** What a cover costs in all and person by person. The last result stays while another one loads. */
export function TotalCostContainer({ costsSource, referenceDate, simulationParameters }: Props) {
  const t = useT()
  const simulation = useSimulateHealthCostsQuery(
    {
      costsSource,
      beneficiaries: simulationParameters?.beneficiaries ?? [],
      includeBeneficiaries: !simulationParameters,
      monthlySalaryInCents: simulationParameters?.monthlySalaryInCents,
      onDate: referenceDate,
    },
    { placeholderData: (previous) => previous, saved: false },
  )
  // The ways of paying are an employee's: an individual contract has neither a payslip nor options.
  const policyId = usePolicyId(costsSource)
  const employeePolicyId = simulation.data?.kind === 'company' ? policyId : undefined
  const { billingDetails, queries } = useBillingDetails(employeePolicyId)
  const costs = useCosts(simulation.data, billingDetails)

  if (!simulation.data) return <PendingSection queries={[simulation]} />
  if (employeePolicyId && !billingDetails) return <PendingSection queries={queries} />
  if (!costs)
    return (
      <IncompleteNotice
        message={t('frShared:costs.memberDisplay.notShown')}
        onRetry={() => simulation.refetch()}
      />
    )
  return <TotalCost {...costs} isLoading={simulation.isPlaceholderData} />
}

function usePolicyId(source: CostsSource): Id | null | undefined {
  const { userId, userStateId } = 'userStateId' in source ? source : {}
  const states = useUserStatesWithPolicyQuery(userId)
  return 'policyId' in source ? source.policyId : states.data?.find(({ id }) => id === userStateId)?.policyId
}

/** Null for prices that don't add up. */
function useCosts(simulation?: SimulatedHealthCosts, billingDetails?: BillingDetails) {
  return useMemo(() => {
    if (!simulation) return null
    try {
      return {
        totalCost: getTotalCost(simulation),
        costBreakdown: simulatedCostsToCostBreakdown(simulation, 'default', billingDetails),
      }
    } catch (error) {
      Logger.warn('A simulation can’t be shown', { error })
      return null
    }
  }, [simulation, billingDetails])
}
