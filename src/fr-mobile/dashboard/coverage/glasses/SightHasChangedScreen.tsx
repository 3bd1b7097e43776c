import { Alert, Button, ParagraphNext, Screen, VStack } from '@/design-system'
import { parseMimeType } from '@/foundation/files'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { CustomDocumentUpload } from '../../papers/custom-upload/CustomDocumentUpload'
import { KnownDocumentNotice } from '../../papers/custom-upload/KnownDocumentNotice'
import { UploadStatus } from '../../papers/custom-upload/loadedDocuments'
import { KnownPapersError } from '../../papers/custom-upload/useGroupRequest'
import { LeftOutError, useEarlyRenewal } from './useEarlyRenewal'

const PRESCRIPTIONS = ['new', 'old'] as const

export default function SightHasChangedScreen({ navigation }: FrScreen<'SightHasChanged'>) {
  const t = useT()
  const leave = useOpen()('InsuranceTab', { subTab: 'documents' })
  const { documents, statusOf, add, remove, send, isSending, isDone, failure } = useEarlyRenewal()
  const heading = t('frShared:sightHasChanged.heading')

  function card(name: (typeof PRESCRIPTIONS)[number]) {
    const title = t(`frShared:sightHasChanged.prescription.${name}.title`)
    const document = documents[name]
    if (!document)
      return (
        <CustomDocumentUpload
          key={name}
          isDocumentLoaded={false}
          title={title}
          subtitle={t(`frShared:sightHasChanged.prescription.${name}.subtitle`)}
          onDocUploaded={(file) => {
            add(name, file)
            navigation.navigate('SightHasChanged')
          }}
        />
      )
    const { fileUri, mimeType } = document
    const uploadStatus = statusOf(fileUri)
    const isLocked = isSending || uploadStatus === UploadStatus.Success
    const documentType = mimeType ?? parseMimeType(fileUri)
    return (
      <CustomDocumentUpload
        key={name}
        isDocumentLoaded
        title={title}
        subtitle={t(`frShared:sightHasChanged.status.${uploadStatus}`)}
        imageURL={fileUri}
        uploadStatus={uploadStatus}
        onPress={() => navigation.navigate('DocumentPreview', { fileUri, documentType, title })}
        onClose={isLocked ? undefined : () => remove(document)}
      />
    )
  }

  function notice() {
    if (failure instanceof KnownPapersError) return <KnownDocumentNotice failure={failure} />
    if (!(failure instanceof LeftOutError))
      return <SendFailure failure={failure}>{t('frShared:sightHasChanged.error')}</SendFailure>
    return (
      <Alert
        variant="negative"
        title={t('frShared:sightHasChanged.leftOut.title')}
        description={t('frShared:sightHasChanged.leftOut.text')}
      />
    )
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={heading} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={heading} />
        <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {isDone ? (
            <Alert
              variant="positive"
              title={t('frShared:sightHasChanged.success.title')}
              description={t('frShared:sightHasChanged.success.description')}
            />
          ) : (
            <ParagraphNext>{t('frShared:sightHasChanged.paragraph')}</ParagraphNext>
          )}
          {notice()}
          {PRESCRIPTIONS.map(card)}
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        {isDone ? (
          <Button size="lg" onPress={leave}>
            {t('frShared:sightHasChanged.success.button')}
          </Button>
        ) : (
          <Button
            size="lg"
            disabled={!PRESCRIPTIONS.every((name) => documents[name])}
            progress={isSending}
            onPress={send}
          >
            {t('frShared:sightHasChanged.submit')}
          </Button>
        )}
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
