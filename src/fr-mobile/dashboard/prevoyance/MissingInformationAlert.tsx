import { PrevoyanceDocumentTypeWithStatus, PrevoyanceEventType } from '@/api-sdk/fr/enums/prevoyance'
import type { WorkStoppage } from '@/api-sdk/fr/records/prevoyance'
import { useT, type Open } from '../../typed'
import { AlertButton, StatusAlert } from '../claims/detail/alerts/StatusAlert'
import { sortDocuments, titleKeyOf, type MissingDocument } from './rules'

interface Props {
  documentType: MissingDocument
  workStoppage: WorkStoppage
  open: Open
}

export function MissingInformationAlert({ documentType, workStoppage, open }: Props) {
  const t = useT()
  if (documentType === PrevoyanceDocumentTypeWithStatus.IjssAttestationAutomatedReceptionActive)
    return (
      <StatusAlert
        color="informative"
        emoji="⏱️"
        title={t('app:prevoyanceEventDetail.documents.documentTitle.ijssAttestation')}
        text={t('app:prevoyanceEventDetail.missing.comesByItself')}
      />
    )

  const title = t(titleKeyOf(documentType))
  // Whoever has sent one would think that the two had crossed.
  const sentOn = sortDocuments(workStoppage).find(({ type }) => type === documentType)?.uploadDate
  return (
    <StatusAlert
      color="negative"
      emoji="⚠️"
      title={title}
      text={t(`app:prevoyanceEventDetail.missing.${sentOn ? 'another' : 'reason'}`, { sentOn })}
    >
      <AlertButton
        aria-label={t('app:prevoyanceEventDetail.missing.ctaLabel', { title })}
        onPress={open('PrevoyanceDocumentSelection', {
          prevoyanceEventId: workStoppage.id,
          prevoyanceEventType: PrevoyanceEventType.WorkStoppage,
          documentType,
        })}
      >
        {t('app:prevoyanceEventDetail.missing.cta')}
      </AlertButton>
    </StatusAlert>
  )
}
