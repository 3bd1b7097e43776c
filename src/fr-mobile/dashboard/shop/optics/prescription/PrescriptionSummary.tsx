import { useCurrentUserId } from '@/api-sdk/core'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { HeadingNext, ListItem, VStack } from '@/design-system'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useFrNavigation, useT } from '../../../../typed'
import { getDocumentDisplayInfo } from '../../../papers/sent/documentNames'
import { InsuranceDocumentThumbnail } from '../../../papers/sent/InsuranceDocumentThumbnail'

/** The paper that an order goes by, among the member's documents. Nothing until it is found. */
export function PrescriptionSummary({ prescriptionId }: { prescriptionId?: number | null }) {
  const t = useT()
  const navigation = useFrNavigation()
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId()).data
  const document = documents?.find(({ id }) => id === prescriptionId)
  if (!document) return null

  const title = getDocumentDisplayInfo(document, t).documentTitle ?? 'Document'
  const { publicUri: fileUri, contentType: documentType } = document
  return (
    <VStack gap="$px4">
      <HeadingNext level="h2" size="sm">
        {t('kivoShop:order.summary.prescriptionSectionTitle')}
      </HeadingNext>
      <ListItem
        title={title}
        decorProps={{
          type: 'custom',
          component: <InsuranceDocumentThumbnail document={document} style={{ width: 32, height: 32 }} />,
        }}
        onPress={() => openAbove(navigation, 'DocumentPreview', { fileUri, documentType, title })}
      />
    </VStack>
  )
}
