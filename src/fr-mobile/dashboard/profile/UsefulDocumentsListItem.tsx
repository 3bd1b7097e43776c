import type { BillingHistory } from '@/api-sdk/fr/individual/billingHistory'
import { useOpen, useT } from '../../typed'
import { ProfileRow } from './ProfileRow'

interface Props extends Partial<Pick<BillingHistory, 'invoices' | 'payments'>> {
  coverageStatus: { policyNotEnded: boolean }
}

export function UsefulDocumentsListItem({ coverageStatus, invoices, payments }: Props) {
  const t = useT()
  const open = useOpen()
  const current = invoices?.length || payments?.length ? 'subtitle' : 'subtitleWithoutInvoices'
  return (
    <ProfileRow
      icon="Document"
      title={t('app:userProfileTabScreen.body.listItem.usefulDocuments.title')}
      subtitle={t(
        `app:userProfileTabScreen.body.listItem.usefulDocuments.${coverageStatus.policyNotEnded ? current : 'subtitlePolicyEnded'}`,
      )}
      onPress={open('BeneficiaryUsefulDocuments')}
    />
  )
}
