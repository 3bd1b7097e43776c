import { useMemo } from 'react'
import { isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useBillingDetails, type BillingDetails } from '@/api-sdk/fr/insurance/billingDetails'
import {
  useSimulateHealthCostsQuery,
  type CostsSource,
  type Simulation,
} from '@/api-sdk/fr/insurance/healthPricing'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useUserStatesWithPolicyQuery } from '@/api-sdk/fr/insurance/userStates'
import type { SimulatedHealthCosts } from '@/api-sdk/fr/records/costs'
import { Logger } from '@/foundation/logger'
import { useToday } from '@/foundation/today'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { getEmployeePayers } from '../../../policy/payers'
import { useLeave } from '../../../policy/usePayers'
import { findFirstEnd } from '../../../pricing/discounts'
import { useT } from '../../../typed'
import { simulatedCostsToCostBreakdown, type DisplayMode } from './simulatedCostsToCostBreakdown'
import { TotalCost } from './TotalCost'
import { getDiscounts, getNewBeneficiaryCost, getTotalCost } from './totals'

interface Props {
  costsSource: CostsSource
  /** "yyyy-mm-dd": the day whose prices are shown. */
  referenceDate?: string
  /** Who is priced in place of those who are covered. */
  simulationParameters?: Pick<Simulation, 'beneficiaries' | 'monthlySalaryInCents'>
}

/** What a cover costs in all and person by person. The last result stays while another one loads. */
export function TotalCostContainer({ costsSource, referenceDate, simulationParameters }: Props) {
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
  const policyId = usePolicyId(costsSource)
  if (!simulation.data) return <PendingSection queries={[simulation]} />
  return (
    <SimulatedCost
      policyId={policyId}
      simulation={simulation.data}
      pricedOn={referenceDate}
      isLoading={simulation.isPlaceholderData}
      onRetry={() => simulation.refetch()}
    />
  )
}

interface SimulatedProps {
  policyId: Id | null | undefined
  simulation: SimulatedHealthCosts
  /** "yyyy-mm-dd": the day whose prices these are, today unless given. */
  pricedOn?: string
  displayMode?: DisplayMode
  /** Another result is on its way. */
  isLoading?: boolean
  onRetry(): Promise<unknown>
}

/** For a page that has the simulation already, such as one on which an employee adds a family member. */
export function SimulatedCost(props: SimulatedProps) {
  const { policyId, simulation, pricedOn, displayMode = 'default', isLoading = false, onRetry } = props
  const t = useT()
  const today = useToday()
  // The ways of paying are an employee's: an individual contract has neither a payslip nor options.
  const employeePolicyId = simulation.kind === 'company' ? policyId : undefined
  const { billingDetails, queries } = useBillingDetails(employeePolicyId)
  // A job to come has no part in the leave from the present one.
  const policy = useUserPolicyQuery(useCurrentUserId())
  const leave = useLeave(isSameId(policy.data?.id, employeePolicyId) ? policy.data : undefined)
  const costs = useCosts(simulation, pricedOn ?? today, displayMode, billingDetails, leave.startDate)

  if (employeePolicyId && !(billingDetails && policy.data !== undefined && leave.isKnown))
    return <PendingSection queries={[...queries, policy, leave.query]} />
  if (!costs)
    return <IncompleteNotice message={t('frShared:costs.memberDisplay.notShown')} onRetry={onRetry} />
  return <TotalCost {...costs} isLoading={isLoading} />
}

function usePolicyId(source: CostsSource): Id | null | undefined {
  const { userId, userStateId } = 'userStateId' in source ? source : {}
  const states = useUserStatesWithPolicyQuery(userId)
  return 'policyId' in source ? source.policyId : states.data?.find(({ id }) => id === userStateId)?.policyId
}

/** Null for prices that don't add up. */
function useCosts(
  simulation: SimulatedHealthCosts,
  pricedOn: string,
  displayMode: DisplayMode,
  billingDetails?: BillingDetails,
  leaveStart?: string,
) {
  return useMemo(() => {
    try {
      // Until its mandate is signed, the simulation doesn't know of an unpaid leave.
      const payers = billingDetails && getEmployeePayers(billingDetails, leaveStart, pricedOn)
      const costBreakdown = simulatedCostsToCostBreakdown(simulation, displayMode, payers)
      const totalCost = getTotalCost(simulation)
      return {
        totalCost: payers?.isShared === false ? totalCost.withoutParticipation() : totalCost,
        costBreakdown,
        newBeneficiaryCost: getNewBeneficiaryCost(costBreakdown),
        discountEndDate: findFirstEnd(getDiscounts(costBreakdown), pricedOn),
      }
    } catch (error) {
      Logger.warn('A simulation can’t be shown', { error })
      return null
    }
  }, [simulation, pricedOn, displayMode, billingDetails, leaveStart])
}
