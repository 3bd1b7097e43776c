import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import type { CareEventDetailsRecord } from '@/api-sdk/be/records/careEvent'
import { listedSoFar } from '@/api-sdk/core'
import { Alert, ListHeader, Plimsy, Strong } from '@/design-system'
import { hasStarted } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { usePatient } from '../../member/forWhom'
import { useOpen, useT } from '../../typed'
import { UserDocumentListItem } from '../documents/UserDocumentListItem'

/** What is known of a care that isn't validated yet. */
export function CareEventAmountInfo({ care }: { care: CareEventDetailsRecord }) {
  const t = useT()
  const open = useOpen()
  const refused = useRefusedPapers(care)
  const onHold = refused.length > 0 ? 'refusedPaper' : 'onHold'
  const wait = care.status === 'on_hold' ? onHold : 'inProgress'
  return (
    <>
      <ListHeader title={t('app:careCaseJournal.details.totalPriceTitle')} />
      <Strong size="size18">{formatCentsAmountWithCurrency(care.totalAmountInvoicedInCents)}</Strong>
      <ListHeader title={t('app:careCaseJournal.details.reimbursedByMutualiteTitle')} />
      <Strong size="size18">
        {formatCentsAmountWithCurrency(care.totalAmountCoveredByMutualityInCents)}
      </Strong>
      <Alert
        variant="informative"
        icon={<Plimsy color="indigo" size="size40" />}
        title={t(`app:careCaseJournal.details.${wait}Banner`)}
        sx={{ marginVertical: '$px16' }}
      />
      {refused.map((document) => (
        <UserDocumentListItem
          key={document.id}
          document={document}
          onPress={open('UserDocumentDetails', { documentId: document.id })}
        />
      ))}
    </>
  )
}

/** A care on hold doesn't name the paper that it waits for, but one of the patient's may have been refused since. */
function useRefusedPapers({ status, startDate, insuranceProfileId }: CareEventDetailsRecord) {
  const patient = usePatient(insuranceProfileId)
  const { data: documents } = useUserDocumentsQuery()
  if (status !== 'on_hold' || !patient) return []
  return listedSoFar(documents).filter(
    ({ status, userId, createdAt }) =>
      status === 'rejected' &&
      userId === patient.user.id &&
      !!startDate &&
      !!createdAt &&
      hasStarted(startDate, createdAt),
  )
}
