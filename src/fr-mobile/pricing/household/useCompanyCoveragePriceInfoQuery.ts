import type { Id } from '@/api-sdk/core'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import { usePolicyOptionSettingsQuery } from '@/api-sdk/fr/insurance/policies'
import type { Contract } from '@/api-sdk/fr/records/contract'
import { isChildPack } from '../../policy/planRules'
import { getBeneficiaryCostRowDataWithDiscounts, type CoveredPerson } from './employeeCosts'
import { getCompanyParticipation } from './participation'
import { getContractPrices, getCoveredKinds, getEmployeePartForAllPrices } from './personPrices'

/**
 * What a company's contract costs its employee, without discounts and options.
 * `data` is missing while it loads, and when the request for the plan or the leave has failed.
 */
export function useCompanyCoveragePriceInfoQuery(
  beneficiaries: readonly CoveredPerson[] | undefined,
  contract: Contract | undefined,
  policyId: Id | null | undefined,
  isAlsaceMoselle: boolean,
  /** Whether the company pays its share, where the caller knows better than the leave's settings: see `getPayers`. */
  isShared?: boolean,
) {
  const plan = useHealthPlanQuery(contract?.currentPlanId, undefined)
  const options = usePolicyOptionSettingsQuery(policyId)
  const unpaidLeave = useUnpaidLeaveSettingsFromPolicyQuery(policyId)
  const queries = [plan, options, unpaidLeave] as const
  const leave = { isCovered: isShared === undefined ? Boolean(unpaidLeave.data?.isCovered) : !isShared }
  const isLeaveKnown = unpaidLeave.data !== undefined || !unpaidLeave.isEnabled
  const isLoading = queries.some(({ isPending, fetchStatus }) => isPending && fetchStatus !== 'idle')

  function getPriceInfo() {
    const prices = contract && getContractPrices(contract, isAlsaceMoselle)
    if (!beneficiaries || !prices || !plan.data || !isLeaveKnown || isLoading) return undefined

    const participation = getCompanyParticipation(leave.isCovered, contract)
    const familyPrice = prices.familyPrice ?? 0
    const covered = getCoveredKinds(contract, leave)
    const parts = getEmployeePartForAllPrices({ ...prices, ...covered, familyPrice, participation })
    const { totals, perBeneficiary } = getBeneficiaryCostRowDataWithDiscounts(
      beneficiaries,
      contract,
      null,
      null,
      leave,
    )
    const { isIsoleFamillePricing, numberOfOptions, fullDisplayName } = plan.data
    const { primaryEmployeePart, partnerEmployeePart, childEmployeePart, familyEmployeePart } = parts
    return {
      /** `primaryTotalPart` is what the employee pays for the whole household. */
      employeeCostBreakdown: {
        primaryTotalPart: totals.individualCost,
        primaryEmployeePart,
        ...(isIsoleFamillePricing ? { familyEmployeePart } : { partnerEmployeePart, childEmployeePart }),
      },
      coverageDetails: {
        coverPartner: covered.coverPartner,
        coverChildren: covered.coverChildren,
        partnerFree: !prices.partnerPrice && !familyPrice,
        childFree: !prices.childPrice && !familyPrice,
        isChildPack: isChildPack(plan.data),
        participation,
        /** Not known when the request has failed. */
        userHasOption: options.data?.hasOption,
        planHasOption: numberOfOptions >= 1,
        isIsoleFamillePricing,
        planFullDisplayName: fullDisplayName,
        bundleVersion: options.data?.contract.bundleVersion,
      },
      perBeneficiary,
    }
  }

  return { data: getPriceInfo(), queries }
}
