import { useDocumentCareEventsQuery } from '@/api-sdk/be/careEvents'
import { listedSoFar } from '@/api-sdk/core'
import { isMedicalDocument, type UserDocument } from '@/api-sdk/be/records/document'
import { Button, ListHeader, Strong, Tag, Text, VStack } from '@/design-system'
import { documentDate, documentTitle } from '../../formats/documentLabels'
import { documentTag } from '../../formats/statuses'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { ContactUsLink } from '../../support/ContactUsLink'
import { useT } from '../../typed'
import { CareEventListItem } from './CareEventListItem'
import { NextStep } from './NextStep'
import { UserDocumentFile } from './UserDocumentFile'

interface Props {
  document: UserDocument
  /** For a paper that has arrived before its request was complete: there, something is left to do. */
  onOpenRequest?: () => void
}

export function UserDocumentDetails({ document, onOpenRequest }: Props) {
  const { id, userId, type, createdAt, rejectionContent } = document
  const t = useT()
  const careEvents = useDocumentCareEventsQuery(id)
  const cares = listedSoFar(careEvents.data)
  const tag = documentTag(document, t)
  return (
    <ScreenContainer navProps={{ title: documentTitle(document, t) }}>
      <VStack gap="$px12" sx={{ alignItems: 'flex-start', paddingTop: '$px16' }}>
        <Strong>{documentDate(createdAt, t)}</Strong>
        {tag && <Tag highContrast {...tag} />}
        {rejectionContent ? <Text>{rejectionContent}</Text> : null}
        {onOpenRequest ? (
          <>
            <Text>{t('app:userDocument.forBlockedRequest.text')}</Text>
            <Button onPress={onOpenRequest}>{t('app:userDocument.forBlockedRequest.open')}</Button>
          </>
        ) : (
          <NextStep document={document} />
        )}
      </VStack>
      {!careEvents.data && careEvents.isError && <PendingSection queries={[careEvents]} />}
      {cares.length > 0 && <ListHeader title={t('app:userDocument.careEvents')} />}
      {cares.map((care) => (
        <CareEventListItem key={JSON.stringify(care.key)} item={care} />
      ))}
      <UserDocumentFile document={document} />
      <ContactUsLink
        title={t('app:contactUs.questionAboutADocument')}
        careContext={{ document_id: id, dependent_id: userId, is_medical_document: isMedicalDocument(type) }}
      />
    </ScreenContainer>
  )
}
