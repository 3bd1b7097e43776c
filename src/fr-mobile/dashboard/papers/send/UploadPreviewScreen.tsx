import { useState } from 'react'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { Action, Button, Screen, VStack } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { PagesPreview } from '@/shared/common-mobile/papers/looking/PagesPreview'
import { useT, type FrScreen } from '../../../typed'
import { usePickPage } from '../pages/usePickPage'
import { DocumentTypePickerModal, isOffered } from './DocumentTypePickerModal'
import { HealthDocumentUploadConfirmationScreenModal } from './HealthDocumentUploadConfirmationScreenModal'
import { useSendAndClose } from './useSendAndClose'

export default function UploadPreviewScreen({ navigation, route: { params } }: FrScreen<'UploadPreview'>) {
  const { fileUri, fileName, mimeType, pages: given, ...purpose } = params
  const t = useT()
  const [pages, setPages] = useState<readonly LocalFile[]>(given ?? [{ fileUri, fileName, mimeType }])
  const pickPage = usePickPage((page) => setPages((now) => [...now, page]))
  const [documentType, setDocumentType] = useState(purpose.documentType ?? InsuranceDocumentTypes.Claim)
  // A phone shows one modal at a time, so the notice waits until the chooser has gone.
  const [chooser, setChooser] = useState<'open' | 'closing' | 'gone'>('gone')
  const [hasReadNotice, setHasReadNotice] = useState(false)
  const { send, isSending } = useSendAndClose({ ...purpose, documentType })
  useIsUnfinished(!isSending)

  /** To take it anew, the member gives up the last page alone. */
  function goBack() {
    if (isSending || pages.length === 1) navigation.goBack()
    else setPages(pages.slice(0, -1))
  }
  usePreventNavigatingBack({ customAndroidHandler: goBack })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('app:uploadPreviewScreen.title')}
        leftItem={<Screen.BackButton onPress={goBack} />}
      />
      <PagesPreview
        pages={pages}
        onTakeOut={
          isSending ? undefined : (uri) => setPages((now) => now.filter((page) => page.fileUri !== uri))
        }
      />
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          {purpose.showDocumentTypeChooser && isOffered(documentType) && (
            <Action
              title={t(`app:documentTypePickerModal.label.type.${documentType}`)}
              optionProps={{ type: 'text', text: t('app:uploadPreviewScreen.changeType'), color: 'action' }}
              onPress={() => !isSending && setChooser('open')}
            />
          )}
          <Button size="lg" progress={isSending} onPress={() => send(pages)}>
            {t('app:uploadPreviewScreen.send')}
          </Button>
          <Button size="lg" variant="secondary" disabled={isSending} onPress={() => pickPage(pages.length)}>
            {t('frShared:postCareActionsScreenV2.summaryUploadDoc.button.addPage')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
      <DocumentTypePickerModal
        isVisible={chooser === 'open'}
        currentType={documentType}
        onChange={(type) => {
          setDocumentType(type)
          setChooser('closing')
        }}
        onClose={() => setChooser('closing')}
        onHide={() => setChooser('gone')}
      />
      <HealthDocumentUploadConfirmationScreenModal
        isVisible={documentType === InsuranceDocumentTypes.Health && chooser === 'gone' && !hasReadNotice}
        onDismiss={() => setHasReadNotice(true)}
      />
    </Screen.Container>
  )
}
