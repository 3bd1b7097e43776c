import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { holderOf, isPrimary } from '../../policy/enrollment'
import { nameToAsk } from '../../policy/mayEdit'
import { usePortability } from '../../policy/usePortability'
import { PausedReimbursements } from '../leaving/portability/PausedReimbursements'
import { OwnContractNotice } from '../leaving/termination/OwnContractNotice'
import { EmployeeParticipationDescription } from './company-share/EmployeeParticipationDescription'
import { CoveredPeople } from './CoveredPeople'
import { CoverRows } from './CoverRows'
import { LaterPeople } from './LaterPeople'
import { MissingCover } from './MissingCover'
import { MonthlyPrice } from './MonthlyPrice'
import { useCover } from './useCover'

/** What the cover through a company costs, and who pays it. After a job, nobody does. */
export function CompanyCoverageDescription() {
  const cover = useCover()
  const portability = usePortability(useUserPolicyQuery(useCurrentUserId()).data)
  if (!cover.data) return <MissingCover {...cover} />

  const isPaid = cover.data.payers.holder !== 'nobody'
  const sender = isPrimary(cover.data.member) ? undefined : nameToAsk(holderOf(cover.data.family))
  return (
    <VStack gap="$px24">
      <MonthlyPrice cover={cover.data} />
      <OwnContractNotice />
      <PausedReimbursements status={portability.data} sender={sender} />
      {portability.isLoadingError && <PendingSection queries={[portability]} />}
      {isPaid && <EmployeeParticipationDescription cover={cover.data} />}
      {isPaid && <CoveredPeople cover={cover.data} />}
      {isPaid && <LaterPeople cover={cover.data} />}
      <CoverRows cover={cover.data} prices={isPaid ? 'EmployeePricesInfoModal' : undefined} />
    </VStack>
  )
}
