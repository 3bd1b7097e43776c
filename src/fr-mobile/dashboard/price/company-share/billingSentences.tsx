import { ParagraphNext } from '@/design-system'
import { useT } from '../../../typed'

interface Billing {
  showOptionBilling: boolean
  hasBeneficiaries: boolean
}

export function UnpaidLeaveCompanyParticipationSentence({
  companyDisplayName: company,
}: {
  companyDisplayName: string | null | undefined
}) {
  const t = useT()
  return (
    <ParagraphNext align="left">
      {t.rich(
        'app:employeeParticipationDescription.unpaidLeaveCompanyParticipationSentence',
        {},
        { company },
      )}
    </ParagraphNext>
  )
}

export function UnpaidLeaveCompanyParticipationDetails({ showOptionBilling, hasBeneficiaries }: Billing) {
  const t = useT()
  const option = showOptionBilling ? 'WithOption' : 'WithoutOption'
  const alone = showOptionBilling ? 'withOption' : 'withoutOption'
  const details = hasBeneficiaries ? (`hasBeneficiaries${option}` as const) : alone
  return (
    <ParagraphNext>
      {t.rich(`app:employeeParticipationDescription.unpaidLeaveCompanyParticipationDetails.${details}`)}
    </ParagraphNext>
  )
}

/** For an employee who pays the family's share from an account. */
export function DirectBillingDetails({ hasBeneficiaries }: Pick<Billing, 'hasBeneficiaries'>) {
  const t = useT()
  const whose = hasBeneficiaries ? 'withBeneficiaries' : 'withoutBeneficiaries'
  return (
    <ParagraphNext>
      {t.rich(`app:employeeParticipationDescription.directBillingDetails.${whose}`)}
    </ParagraphNext>
  )
}
