import { addDays } from 'date-fns/addDays'
import { useEffect, type ReactNode } from 'react'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { useUserEmployeeContractCurrentPaymentMethodQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { useSimulateHealthCostsQuery } from '@/api-sdk/fr/insurance/healthPricing'
import { usePolicyOptionSettingsQuery, useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { formatDate, parseDate } from '@/foundation/dates'
import { isDefined } from '@/foundation/isDefined'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { getLastDayOfOptionPrice } from '../../../policy/policyOptions'
import { usePayers } from '../../../policy/usePayers'
import {
  buildBaseAndOptionsCosts,
  type BaseAndOptionsCosts,
  useBaseAndOptionCostsQuery,
} from '../../../pricing/BaseAndOptionsCosts'
import { findDiscountEnd } from '../../../pricing/discounts'
import { formatCost } from '../../../pricing/formatCost'
import { getPricingDate } from '../../../pricing/pricingDate'
import { useHasSigned, useUnsignedAccount } from '../../../signing/signed'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { useFrNavigation } from '../../../typed'
import { useFlowTitle } from './AddBeneficiaryWrapper'
import { newcomerCostsIn, simulationOf, type Offer } from './offer'

/** Names the signature by which this contract may debit the member. */
export const billingContractPurpose = (contractId?: number) => `directBilling-${contractId}`

interface Props {
  /** `loadOffer` gives the offer of another first day. A range can't be charged, and gives none. */
  children(offer: Offer, loadOffer: (startDate: string) => Promise<Offer | undefined>): ReactNode
}

/** Holds a step back until the offer is known. Without a running policy, a person or a fixed price, the flow ends. */
export function WithOffer({ children }: Props) {
  const title = useFlowTitle()
  const sdk = useApiSdk()
  const person = useTmpBeneficiary()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId)
  const policyId = policy.data?.id
  const settings = useDirectBillingSettingsQuery(policyId)
  const option = usePolicyOptionSettingsQuery(policyId)
  const payers = usePayers(policy.data)
  const paymentMethod = useUserEmployeeContractCurrentPaymentMethodQuery(userId)
  const account = paymentMethod.data?.currentBillingIban ?? null
  const isAccountUnsigned = useUnsignedAccount(account) !== null
  const contract = settings.data?.directBillingContract
  const isContractSigned = useHasSigned(billingContractPurpose(contract?.id), contract?.isSigned)
  const isKnown = Boolean(person.type && person.birthDate)
  const dayOf = (startDate: string | null = policy.data?.startDate ?? null) =>
    getPricingDate({ startDate, endDate: policy.data?.endDate ?? null })
  const pricedOn = dayOf(person.startDate)
  // The member agrees to this price, so it is never one from an earlier visit.
  const options = { enabled: isKnown, saved: false }
  const costs = useBaseAndOptionCostsQuery(simulationOf(policyId, person, pricedOn), options)
  const now = costs.data && costsIn(costs.data, pricedOn)
  const lastDays = [
    now && findDiscountEnd(now.cost, pricedOn),
    policy.data && getLastDayOfOptionPrice(policy.data, option.data, pricedOn),
  ]
    .filter(isDefined)
    .sort()
  const dayAfter = (lastDay?: string) =>
    lastDay ? dayOf(formatDate(addDays(parseDate(lastDay), 1), 'yyyy-mm-dd')) : pricedOn
  // Other discounts may go on after the first, so the server tells the later prices too.
  const laterCosts = [
    useBaseAndOptionCostsQuery(simulationOf(policyId, person, dayAfter(lastDays[0])), options),
    useBaseAndOptionCostsQuery(simulationOf(policyId, person, dayAfter(lastDays[1])), options),
  ]

  if (!isKnown || policy.data === null) return <NoOffer />
  if (
    !policy.data ||
    !settings.data ||
    !option.data ||
    !payers.data ||
    !paymentMethod.data ||
    !costs.data ||
    laterCosts.some(({ isLoading }) => isLoading)
  )
    return (
      <PendingPage
        queries={[policy, settings, option, ...payers.queries, paymentMethod, costs]}
        title={title}
      />
    )

  const known = { policy: policy.data, settings: settings.data, account }

  /** During an unpaid leave, which may begin before the new person's first day, the member pays the company's share too. */
  function costsIn(simulated: BaseAndOptionsCosts, day: string) {
    const found = newcomerCostsIn(simulated)
    const paysAll = payers.payersOn(day)?.holder === 'account'
    return found && paysAll ? { ...found, cost: found.cost.withoutParticipation() } : found
  }
  function offerOf(day: string, found: ReturnType<typeof costsIn>): Offer | undefined {
    const paying = payers.payersOn(day)
    if (!found || !paying) return undefined
    const { relatives, option, isFamilyBilled: isBilled } = paying
    const isUnsigned = isAccountUnsigned || (isBilled && contract && !isContractSigned)
    // Where the payslip bears the base price, an option may still be taken from the member's account.
    const fromOption = option === 'account' ? found.optionCost : undefined
    const debited = relatives === 'account' ? found.cost : fromOption
    const needsSignature = Boolean(account && isUnsigned && debited && !debited.isFreeAfterDiscount())
    return { ...known, ...found, pricedOn: day, isBilled, needsSignature }
  }
  async function loadOffer(startDate: string) {
    const day = dayOf(startDate)
    const simulated = await useSimulateHealthCostsQuery.fetch(sdk, simulationOf(policyId, person, day))
    return offerOf(day, costsIn(buildBaseAndOptionsCosts(simulated), day))
  }

  const offer = offerOf(pricedOn, now)
  if (!offer || getCoverPeriod(policy.data).state === 'over') return <NoOffer />
  const later = lastDays
    .map((lastDay, index) => {
      const simulated = laterCosts[index]?.data
      const price = simulated
        ? formatCost(costsIn(simulated, dayAfter(lastDay))?.cost)
        : formatCost(offer.cost, { discounted: false })
      return { lastDay, price: price ?? '' }
    })
    .filter(({ price }, index, all) => price && price !== (all[index - 1]?.price ?? formatCost(offer.cost)))
  return children({ ...offer, later }, loadOffer)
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
