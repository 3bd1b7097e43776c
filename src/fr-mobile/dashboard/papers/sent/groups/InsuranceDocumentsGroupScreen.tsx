import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { listedSoFar, useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceDocumentGroupsQuery } from '@/api-sdk/fr/insurance/documentGroups'
import {
  useDeleteGroupAndItsDocumentsMutation,
  useVisibleInsuranceDocumentsQuery,
} from '@/api-sdk/fr/insurance/documents'
import { Button, colors, ListDivider, Loader, Screen, showToast, VStack } from '@/design-system'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useOpen, useT, type FrScreen, type FrT } from '../../../../typed'
import { refreshWhenOnFile } from '../../uploads/useRetryUpload'
import { useTypedDispatch } from '../../../../store/hooks'
import { usePendingUploads } from '../../uploads/usePendingUploads'
import { labelToKey } from '../../../../policy/careLabels'
import { DocumentListItem } from '../DocumentListItem'
import { isTreated, prepareGroup } from '../documentLists'
import { getDocumentsGroupDisplayInfo, wasSentAgain } from '../documentTags'
import { recencyLine } from '../recency'
import { Refusal } from '../Refusal'
import { StatusTag } from '../StatusTag'
import { useOpenDocumentDetails } from '../useOpenDocumentDetails'
import { insuranceDocumentUploadRemoveAction } from '../../uploads/queue'
import { isForGroup } from '../../uploads/fileUploads'

export default function InsuranceDocumentsGroupScreen({
  navigation,
  route,
}: FrScreen<'InsuranceDocumentsGroup'>) {
  const t = useT()
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const { trackEvent } = useTracking()
  const openDocument = useOpenDocumentDetails()
  const leave = useOpen()('InsuranceTab')
  const deletion = useDeleteGroupAndItsDocumentsMutation()
  const [isAdding, setIsAdding] = useState(false)

  const userId = useCurrentUserId()
  const given = route.params.documentGroup
  const documentGroup = prepareGroup(
    useInsuranceDocumentGroupsQuery().data?.find(({ id }) => id === given.id) ?? given,
    useVisibleInsuranceDocumentsQuery(userId).data,
  )
  const uploads = usePendingUploads().filter((entry) => isForGroup(entry, given.id))
  const { documents } = documentGroup
  const patientIds = [...new Set(documents.flatMap((one) => one.beneficiariesInsuranceProfileIds))]
  const patients = listedSoFar(useBeneficiariesQuery(userId).data)
    .filter(({ insuranceProfileId }) => patientIds.includes(insuranceProfileId))
    .map(({ firstName }) => firstName)
  const info = getDocumentsGroupDisplayInfo(documentGroup, t)
  const isAnswered = documents.length > 0 && documents.every(isTreated)
  const removalType = isAnswered ? 'delete' : 'cancel'
  const title =
    t.fromServer(`app:documentGroupInProgress.${labelToKey(documentGroup.title)}`) ?? documentGroup.title
  const track = (name: string) => trackEvent({ name: 'button_clicked', properties: { name } })

  async function deleteGroup() {
    track('delete_document_group')
    try {
      await deletion.mutateAsync(documentGroup)
    } catch (error) {
      return tellFailure(error, t('app:insuranceDocumentsGroup.toast.notDeleted'))
    }
    // Without their group, these could never be sent.
    for (const entry of uploads) void dispatch(insuranceDocumentUploadRemoveAction(entry))
    showToast({ variant: 'positive', message: t('app:insuranceDocumentsGroup.toast.deleted') })
    leave()
  }

  const handleDelete = () =>
    navigation.navigate('DocumentDeleteConfirmationModal', {
      removalType,
      documentId: documents[0]?.id,
      // One that is being read stays, and a request can't be withdrawn by half.
      canDelete: info.canDelete,
      talkingPoints: talkingPoints(isAnswered, documents.length, t),
      callbacks: keepCallbacks({
        onSuccess: deleteGroup,
        onCancel: () => track('delete_document_group_cancelled'),
      }),
    })

  function handleAdd() {
    track('upload_document_for_care_event')
    navigation.navigate('UploadDocument', {
      showDocumentTypeChooser: true,
      documentGroupId: documentGroup.id,
      selectedBeneficiaryId: patientIds.length === 1 ? patientIds[0] : undefined,
      callbacks: keepCallbacks({
        onStart() {
          track('add_document')
          setIsAdding(true)
        },
        onComplete({ error }) {
          setIsAdding(false)
          refreshWhenOnFile(sdk, error)
        },
      }),
    })
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          emojis={[documentGroup.emoji]}
          title={title}
          // Two bills of one day look the same otherwise, and one may be cancelled here.
          subtitle={[recencyLine(documentGroup.createdAt), ...patients].join(' · ')}
          footer={<StatusTag tag={info} />}
        />
        <Screen.Wrapper>
          <ListDivider title={t('app:insuranceDocumentsGroup.documents')} />
          {uploads.map((entry) => (
            <DocumentListItem key={entry.id} document={entry} onDocumentPress={openDocument} />
          ))}
          {documents.map((document) => (
            <Fragment key={document.id}>
              <DocumentListItem document={document} showThumbnail onDocumentPress={openDocument} />
              {!wasSentAgain(document, documents) && <Refusal document={document} />}
            </Fragment>
          ))}
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px8">
          <Button size="lg" disabled={isAdding || deletion.isPending} onPress={handleAdd}>
            {t('app:insuranceDocumentsGroup.cta.add')}
          </Button>
          <Button
            size="lg"
            variant="danger-secondary"
            disabled={isAdding}
            progress={deletion.isPending}
            onPress={handleDelete}
          >
            {t(`app:insuranceDocumentsGroup.cta.${removalType}`)}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
      {isAdding && (
        <View style={styles.overlay}>
          <View style={styles.busy}>
            <Loader />
          </View>
        </View>
      )}
    </Screen.Container>
  )
}

function talkingPoints(isAnswered: boolean, count: number, t: FrT) {
  const points = isAnswered
    ? (['rejected.first', 'rejected.second'] as const)
    : ([
        'accepted.first',
        count === 1 ? 'accepted.second.singleDocument' : 'accepted.second.multiDocument',
      ] as const)
  return points.map((point) => t(`app:insuranceDocumentsGroup.talkingPoints.delete.${point}`))
}

const centered = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  // The way back stays open during a slow upload.
  overlay: { ...centered, position: 'absolute', inset: 0, pointerEvents: 'none' },
  busy: {
    ...centered,
    width: 100,
    height: 100,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.grey400,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
})
