import { useUploadMemberPrevoyanceDocumentsMutation } from '@/api-sdk/fr/prevoyance/documents'
import { Action, Button, ListItem, Screen, showToast, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { PagesBackButton } from '@/shared/common-mobile/papers/choosing/PagesBackButton'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useT, type FrScreen } from '../../../typed'

export default function PrevoyanceDocumentUploadScreen({
  navigation,
  route: { params },
}: FrScreen<'PrevoyanceDocumentUpload'>) {
  const {
    prevoyanceEventId: eventId,
    prevoyanceEventType: eventType,
    documentType,
    selectedDocuments = [],
  } = params
  const t = useT()
  const close = useCloseScreen()
  const { guard, isSending, failure } = useSendGuard()
  useIsUnfinished(selectedDocuments.length > 0 && !isSending)
  const { mutateAsync: upload } = useUploadMemberPrevoyanceDocumentsMutation()

  async function send() {
    await upload({ files: selectedDocuments, documentType, eventType, eventId })
    close()
    showToast({ message: t('app:prevoyanceDocumentUpload.sent') })
  }

  const title = t('app:prevoyanceDocumentUpload.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={title}
        leftItem={
          <PagesBackButton count={isSending ? 0 : selectedDocuments.length} onBack={navigation.goBack} />
        }
      />
      <Screen.ScrollView>
        <Screen.Title title={title} subtitle={t('app:prevoyanceDocumentUpload.subtitle')} />
        <Screen.Wrapper>
          {selectedDocuments.map((file) => (
            <ListItem
              key={file.fileUri}
              title={file.fileName}
              decorProps={{ type: 'emoji', visual: 'page_facing_up' }}
              optionProps={{
                type: 'icon_button',
                visual: 'Trash',
                variant: 'secondary',
                disabled: isSending,
                accessibilityLabel: t('app:prevoyanceDocumentUpload.remove', { fileName: file.fileName }),
                onPress: () =>
                  navigation.setParams({
                    selectedDocuments: selectedDocuments.filter((other) => other !== file),
                  }),
              }}
            />
          ))}
          <Action
            variant="dashed"
            title={t('app:uploadDocumentModal.title.document')}
            decorProps={{ type: 'icon', visual: 'Plus', color: 'action' }}
            hideCaret
            onPress={() => !isSending && navigation.navigate('PrevoyanceDocumentSelection', params)}
          />
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px8">
          <SendFailure failure={failure}>{t('app:prevoyanceDocumentUpload.failed')}</SendFailure>
          <Button
            size="lg"
            disabled={!selectedDocuments.length}
            progress={isSending}
            onPress={() => guard(send)}
          >
            {t('app:uploadPreviewScreen.send')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
