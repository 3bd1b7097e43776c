import type { BillingHistory } from '@/api-sdk/fr/individual/billingHistory'
import { useOpen, useT } from '../../typed'
import { ProfileRow } from './ProfileRow'

interface Props extends Partial<Pick<BillingHistory, 'invoices' | 'payments'>> {
  isCovered: boolean
}

export function UsefulDocumentsListItem({ isCovered, invoices, payments }: Props) {
  const t = useT()
  const open = useOpen()
  const current = invoices?.length || payments?.length ? 'subtitle' : 'subtitleWithoutInvoices'
  return (
    <ProfileRow
      icon="Document"
      title={t('app:userProfileTabScreen.body.listItem.usefulDocuments.title')}
      subtitle={t(
        `app:userProfileTabScreen.body.listItem.usefulDocuments.${isCovered ? current : 'subtitlePolicyEnded'}`,
      )}
      onPress={open('BeneficiaryUsefulDocuments')}
    />
  )
}
