import { VStack } from '@/design-system'
import { policyIsAni } from '../../policy/policyRules'
import { EmployeeParticipationDescription } from './company-share/EmployeeParticipationDescription'
import { CoveredPeople } from './CoveredPeople'
import { CoverRows } from './CoverRows'
import { MissingCover } from './MissingCover'
import { MonthlyPrice } from './MonthlyPrice'
import { getMonthlyCosts } from './monthlyCosts'
import { useCover } from './useCover'

/** What the cover through a company costs, and who pays it. After a job, nobody does. */
export function CompanyCoverageDescription() {
  const cover = useCover()
  if (!cover.data) return <MissingCover {...cover} />

  const costs = getMonthlyCosts(cover.data)
  const isPaid = !policyIsAni(cover.data.policy)
  return (
    <VStack gap="$px24">
      <MonthlyPrice cover={cover.data} costs={costs} />
      {isPaid && (
        <EmployeeParticipationDescription
          beneficiaries={cover.data.family}
          showOptionBilling={costs.optionEmployeeCost > 0}
        />
      )}
      {isPaid && <CoveredPeople cover={cover.data} />}
      <CoverRows
        cover={cover.data}
        optionCost={costs.optionEmployeeCost}
        prices={isPaid ? 'EmployeePricesInfoModal' : undefined}
      />
    </VStack>
  )
}
