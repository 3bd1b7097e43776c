import { isSameId } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { ParagraphNext } from '@/design-system'
import { isPrimary } from '../../policy/enrollment'
import { usePolicyCostsQuery } from '../../pricing/BaseAndOptionsCosts'
import { findDiscountEnd } from '../../pricing/discounts'
import { formatCost } from '../../pricing/formatCost'
import { useT } from '../../typed'
import type { Cover } from './useCover'

const TEXTS = 'app:companyCoverageDescription'

/** Who joins later, and what they add to the price from then on. Nobody joins once the policy itself has ended. */
export const LaterPeople = ({ cover }: { cover: Cover }) =>
  cover.later
    .filter(({ startDate }) => startDate <= (cover.policy.endDate ?? startDate))
    .map((person) => <LaterPerson key={person.id} cover={cover} person={person} />)

function LaterPerson({ cover, person }: { cover: Cover; person: Beneficiary }) {
  const t = useT()
  const { firstName, startDate } = person
  const cost = useCostOf(person, cover)
  const discountEnd = cost && findDiscountEnd(cost, startDate, cover.policy.endDate)
  return (
    <ParagraphNext>
      {cost
        ? t(`${TEXTS}.pricedLater`, { firstName, startDate, amount: formatCost(cost) })
        : t(`${TEXTS}.coveredLater`, { firstName, startDate })}
      {discountEnd && ` ${t(`${TEXTS}.discount`, { discountEnd })}`}
    </ParagraphNext>
  )
}

/** What a person costs the policy's holder from their first day on. Relatives don't know what the company pays. */
function useCostOf({ id, startDate }: Beneficiary, { policy, member, payersOn }: Cover) {
  const costs = usePolicyCostsQuery(isPrimary(member) ? policy : undefined, startDate).data
  const cost = costs?.beneficiaries.find(({ base }) => isSameId(base.extraInfo.enrollmentId, id))?.totalCost
  return payersOn(startDate)?.isShared ? cost : cost?.withoutParticipation()
}
