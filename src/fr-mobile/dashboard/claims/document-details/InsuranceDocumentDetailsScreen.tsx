import { useEffect, useState } from 'react'
import { saysGone, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceDocumentGroupsQuery } from '@/api-sdk/fr/insurance/documentGroups'
import {
  useVisibleInsuranceDocumentQuery,
  useVisibleInsuranceDocumentsQuery,
} from '@/api-sdk/fr/insurance/documents'
import { Alert, Box, Button, ListDivider, Screen, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { DocumentReprocess } from '../detail/reprocess/DocumentReprocess'
import { CareEventListItem } from '../CareEventListItem'
import { useClaimFlags } from '../useClaimFlags'
import { prepareSingleDocument } from '../../papers/sent/documentLists'
import { getDocumentDisplayInfo } from '../../papers/sent/documentNames'
import { getDocumentListItemTagInfo } from '../../papers/sent/documentTags'
import { recencyLine } from '../../papers/sent/recency'
import { Refusal } from '../../papers/sent/Refusal'
import { StatusTag } from '../../papers/sent/StatusTag'
import { useIsUnneededDocumentByDocumentGroup } from '../../papers/sent/unneededDocuments'
import type { ServerDocument } from '../../papers/sent/useOpenDocumentDetails'
import { DocumentsPreviewButtons } from './DocumentsPreviewButtons'
import { useDeleteDocument } from './useDeleteDocument'

type Props = FrScreen<'InsuranceDocumentDetails'>

export default function InsuranceDocumentDetailsScreen(props: Props) {
  const { insuranceDocument } = props.route.params
  return insuranceDocument ? <Details given={insuranceDocument} /> : <LinkedDocument {...props} />
}

/** Puts the document into the route, so that nothing asks for it again once it is deleted. */
function LinkedDocument({ navigation, route }: Props) {
  const { data, error, refetch } = useVisibleInsuranceDocumentQuery(
    useCurrentUserId(),
    route.params.documentId,
    { saved: false, gcTime: 0 },
  )
  useEffect(() => {
    if (data) navigation.setParams({ insuranceDocument: data })
  }, [data, navigation])

  if (!error) return <LoadingScreenContainer />
  return saysGone(error) ? (
    <NotShown is="notFound" />
  ) : (
    <NotShown is="notLoaded" error={error} onPress={refetch} />
  )
}

function NotShown({ is, ...failure }: { is: 'notFound' | 'notLoaded'; error?: Error; onPress?(): unknown }) {
  const t = useT()
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t(`app:insuranceDocumentDetailsScreen.${is}.title`)}
      message={t(`app:insuranceDocumentDetailsScreen.${is}.message`)}
      buttonLabel={t('app:insuranceDocumentDetailsScreen.notLoaded.retry')}
      {...failure}
    />
  )
}

function Details({ given }: { given: ServerDocument }) {
  const t = useT()
  const open = useOpen()
  const close = useCloseScreen()
  const userId = useCurrentUserId()
  const flags = useClaimFlags()
  const beneficiaries = useBeneficiariesQuery(userId).data
  const groups = useInsuranceDocumentGroupsQuery().data
  const onFile = useVisibleInsuranceDocumentsQuery(userId)
  const listed = onFile.data?.find(({ id }) => id === given.id)
  const latest = listed ?? given
  const [wasListed] = useState(listed !== undefined)
  const document = 'responses' in latest ? latest : prepareSingleDocument(latest, groups)
  const group = groups?.find(({ id }) => id === document.documentGroupId)
  const isUnneeded = useIsUnneededDocumentByDocumentGroup(document, group?.title)
  const title = getDocumentDisplayInfo(document, t).documentTitle ?? 'Document'
  const { confirmation, isDeleting } = useDeleteDocument(document, {
    deletedText: t('app:insuranceDocumentDetailsScreen.toast.success.deleted'),
    failedText: t('app:insuranceDocumentDetailsScreen.toast.error.notDeleted'),
    onDeleted: close,
  })

  // The route carries the record, and its owner may have hidden it since.
  if (onFile.data && wasListed && !listed && !isDeleting) return <NotShown is="notFound" />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          title={title}
          subtitle={recencyLine(document.createdAt)}
          footer={<StatusTag tag={getDocumentListItemTagInfo(document, t)} />}
        />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {/* Once there is a new version, this page would ask for it again. */}
          <Refusal document={document} onSent={close} />
          {isUnneeded ? (
            <Alert variant="informative">{t('app:insuranceDocumentDetailsScreen.unneeded')}</Alert>
          ) : (
            <DocumentReprocess document={document} open={open} />
          )}
          <Box>
            <DocumentsPreviewButtons document={document} />
            {document.careEvents.length > 0 && (
              <ListDivider
                title={t('app:insuranceDocumentDetailsScreen.careEvents', {
                  count: document.careEvents.length,
                })}
              />
            )}
            {document.careEvents.map((careEvent) => (
              <CareEventListItem
                key={careEvent.id}
                {...{ careEvent, flags, beneficiaries }}
                onCareEventPress={open(
                  'CareEventDetail',
                  { careEventId: careEvent.id },
                  { link: 'open_care_event' },
                )}
              />
            ))}
          </Box>
          <ContactUsLink page="document_details" display="list" document={document} />
          <Button
            variant="danger-secondary"
            progress={isDeleting}
            onPress={open('DocumentDeleteConfirmationModal', confirmation)}
          >
            {t('app:insuranceDocumentDetailsScreen.delete')}
          </Button>
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
