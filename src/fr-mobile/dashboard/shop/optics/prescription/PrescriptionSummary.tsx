/*
 * Looks up an order's prescription in the current member's visible documents and shows it as a row
 * with a thumbnail, which opens the paper when pressed. While the list is loading, or when it
 * doesn't hold the paper, nothing is rendered, not even the heading.
 */
import { useCurrentUserId } from '@/api-sdk/core'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { HeadingNext, ListItem, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { InsuranceDocumentThumbnail } from '../../../papers/sent/InsuranceDocumentThumbnail'
import { usePaper } from './usePaper'

/** The paper that an order goes by, among the member's documents. Nothing until it is found. */
export function PrescriptionSummary({ prescriptionId }: { prescriptionId?: number | null }) {
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId()).data
  const document = documents?.find(({ id }) => id === prescriptionId)
  return document ? <Paper document={document} /> : null
}

/**
 * A component of its own because usePaper needs a document, and a hook can't be called only once
 * one is found.
 */
function Paper({ document }: { document: InsuranceDocumentPublic }) {
  const t = useT()
  const { title, open } = usePaper(document)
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
        onPress={open}
      />
    </VStack>
  )
}
