import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceDocumentGroupsQuery } from '@/api-sdk/fr/insurance/documentGroups'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { Alert, BaseText, Button, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useT } from '../../../typed'
import { prepareGroup } from '../sent/documentLists'
import { getDocumentStage, wasRefused } from '../sent/documentTags'
import type { KnownPapersError } from './useGroupRequest'

interface Props {
  failure: Pick<KnownPapersError, 'title' | 'documentIds'>
  /** The insurance profile that the request is for, where the member was asked. */
  patientId?: number
  /** Leads to another photo where the page has no card for it. */
  onRetake?(): void
}

/** We have the papers already: from elsewhere, so that there is no request, or from the same one. */
export function KnownDocumentNotice({ failure: { title, documentIds }, patientId, onRetake }: Props) {
  const t = useT()
  const groups = useInsuranceDocumentGroupsQuery()
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  if (!groups.data || !documents.data) return <PendingSection queries={[groups, documents]} />

  // The same bill may have been sent for somebody else by mistake.
  const isForPatient = ({ beneficiariesInsuranceProfileIds: people }: InsuranceDocumentPublic) =>
    !patientId || !people.length || people.includes(patientId)
  // One that we have refused, such as a blurred photo, has to come anew.
  const stands = (paper: InsuranceDocumentPublic) =>
    !!getDocumentStage(paper) && !wasRefused(paper) && isForPatient(paper)
  const isMade = groups.data
    .filter((group) => group.title === title)
    .map((group) => prepareGroup(group, documents.data).documents.filter(stands))
    .some((papers) => documentIds.every((id) => papers.some((one) => isSameId(one.id, id))))
  const texts = `frShared:customDocumentUpload.known${isMade ? '.made' : ''}` as const
  return (
    <Alert isAnswer variant={isMade ? 'informative' : 'negative'} title={t(`${texts}.title`)}>
      <VStack gap="$px12">
        <BaseText color="grey800">{t(`${texts}.text`)}</BaseText>
        {onRetake && (
          <Button size="sm" onPress={onRetake}>
            {t('frShared:customDocumentUpload.known.retake')}
          </Button>
        )}
        <ContactUsLink page="document_details" display="list" />
      </VStack>
    </Alert>
  )
}
