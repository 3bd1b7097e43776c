import { useEffect, type ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { toBeneficiaryType } from '@/api-sdk/fr/individual/contractHelpers'
import {
  useDirectBillingSettingsQuery,
  type DirectBillingSettings,
} from '@/api-sdk/fr/individual/directBilling'
import {
  useUserEmployeeContractCurrentPaymentMethodQuery,
  type BillingIban,
} from '@/api-sdk/fr/individual/paymentMethods'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { getAge } from '@/foundation/dates'
import { isDefined } from '@/foundation/isDefined'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useBaseAndOptionCostsQuery, type BaseAndOptionsCosts } from '../../../pricing/BaseAndOptionsCosts'
import { BeneficiarySpecFactory } from '../../../pricing/beneficiarySpecs'
import { findNewBeneficiaryCost, type Cost } from '../../../pricing/Cost'
import { getPricingDate } from '../../../pricing/pricingDate'
import { useHasSigned, useUnsignedAccount } from '../../../signing/signed'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { useFrNavigation } from '../../../typed'
import { useFlowTitle } from './AddBeneficiaryWrapper'

/** What the new person would cost, and how the member pays. */
export interface Offer {
  /** The day whose prices these are. */
  pricedOn: string
  policy: Policy
  /** The base and the policy's option. */
  cost: Cost
  /** What the option adds, if the policy has one. */
  optionCost?: Cost
  settings: DirectBillingSettings
  isCoveredOnUnpaidLeave: boolean
  /** The member pays the base price through a contract of their own, not by the payslip or for a leave. */
  isBilled: boolean
  /** The account that is debited, if the member has one. */
  account: BillingIban | null
  /** A part of the price is taken from that account, and its mandate has to be signed first. */
  needsSignature: boolean
}

/** Names the signature by which this contract may debit the member. */
export const billingContractPurpose = (contractId?: number) => `directBilling-${contractId}`

function fixedCostsIn({ beneficiaries }: BaseAndOptionsCosts) {
  try {
    return {
      cost: findNewBeneficiaryCost(beneficiaries.map(({ totalCost }) => totalCost)),
      optionCost: findNewBeneficiaryCost(
        beneficiaries.map(({ activeOption }) => activeOption).filter(isDefined),
      ),
    }
  } catch {
    return {} // a range can't be charged
  }
}

/** Holds a step back until the offer is known. Without a policy, a person or a fixed price, the flow ends. */
export function WithOffer({ children }: { children(offer: Offer): ReactNode }) {
  const title = useFlowTitle()
  const { type, birthDate, startDate } = useTmpBeneficiary()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId)
  const policyId = policy.data?.id
  const settings = useDirectBillingSettingsQuery(policyId)
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(policyId)
  const paymentMethod = useUserEmployeeContractCurrentPaymentMethodQuery(userId)
  const account = paymentMethod.data?.currentBillingIban ?? null
  const isAccountUnsigned = useUnsignedAccount(account) !== null
  const contract = settings.data?.directBillingContract
  const isContractSigned = useHasSigned(billingContractPurpose(contract?.id), contract?.isSigned)
  const spec =
    type &&
    birthDate &&
    BeneficiarySpecFactory.buildBeneficiarySpec(getAge(birthDate), toBeneficiaryType(type))
  const pricedOn = getPricingDate({
    startDate: startDate ?? policy.data?.startDate ?? '',
    endDate: policy.data?.endDate ?? null,
  })
  const costs = useBaseAndOptionCostsQuery(
    {
      costsSource: { policyId },
      beneficiaries: spec ? [spec] : [],
      includeBeneficiaries: true,
      onDate: pricedOn,
    },
    // The member agrees to this price, so it is never one from an earlier visit.
    { enabled: Boolean(spec), saved: false },
  )

  if (!spec || policy.data === null) return <NoOffer />
  if (!policy.data || !settings.data || !leave.data || !paymentMethod.data || !costs.data)
    return <PendingPage queries={[policy, settings, leave, paymentMethod, costs]} title={title} />
  const { cost, optionCost } = fixedCostsIn(costs.data)
  if (!cost) return <NoOffer />

  const isCoveredOnUnpaidLeave = leave.data.isCovered
  const isBilled = settings.data.contractIsDirectBilling && !isCoveredOnUnpaidLeave
  // Where the payslip bears the base price, an option is still taken from the member's account.
  const debited = isBilled || isCoveredOnUnpaidLeave ? cost : optionCost
  const isUnsigned = isAccountUnsigned || (isBilled && contract && !isContractSigned)
  return children({
    pricedOn,
    policy: policy.data,
    cost,
    optionCost,
    settings: settings.data,
    isCoveredOnUnpaidLeave,
    isBilled,
    account,
    needsSignature: Boolean(account && isUnsigned && debited && !debited.isFreeAfterDiscount()),
  })
}

function NoOffer() {
  const navigation = useFrNavigation()
  useEffect(() => {
    // A stack undoes what its first screen asks for while it mounts.
    const timer = setTimeout(() => navigation.isFocused() && navigation.replace('AddBeneficiaryError'))
    return () => clearTimeout(timer)
  }, [navigation])
  return <LoadingScreenContainer />
}
