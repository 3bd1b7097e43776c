import { Modal, Screen, ToastContainer } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { DocumentPicker } from './DocumentPicker'
import { useT } from '../../contact-form/typed'

/** Above the form, not in its place: going back must not cost the draft. */
export function AttachmentPicker({
  onPicked,
  onClose,
}: {
  onPicked(file: LocalFile): void
  onClose(): void
}) {
  const t = useT()
  const title = t('commonMobile:asyncContactForm.attach')
  function take(file: LocalFile) {
    onClose()
    onPicked(file)
  }
  return (
    <Modal statusBarTranslucent navigationBarTranslucent aria-label={title} onRequestClose={onClose}>
      <Screen.Container backgroundColor="white">
        <Screen.Nav
          title={title}
          alwaysShowTitle
          rightItem={
            <Screen.NavButton
              text={t('commonMobile:asyncContactForm.close')}
              color="action700"
              onPress={onClose}
            />
          }
        />
        <DocumentPicker onPhotoPicked={take} onPictureTaken={take} onDocumentPicked={take} />
      </Screen.Container>
      <ToastContainer />
    </Modal>
  )
}
