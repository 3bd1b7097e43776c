import { SessionEndedError } from '@/api-sdk/core'
import { Button, Screen, showToast, VStack } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import type { ScreenProps } from '../../../app/feature'
import { callbacksOf } from '../../../navigation/callbacks'
import { useIsUnfinished } from '../../../navigation/unfinished'
import { useCloseScreen } from '../../../navigation/useCloseScreen'
import { PagesPreview } from '../../looking/PagesPreview'
import { checkFile, MAX_FILE_MEGABYTES, RefusedFileError } from '../../sending/checkFile'
import { joinIntoPdf } from '../../sending/joinIntoPdf'
import type { DocumentUploadRoutes } from './feature'
import { useT } from './typed'

const PAGE_TYPES = ['image/jpeg', 'image/png']

/** One page stays as it is. Several become a PDF, which may be too large although each page isn't. */
async function toOneFile(pages: LocalFile[]): Promise<LocalFile> {
  const [first] = pages
  if (first && pages.length === 1) return first
  const pdf = await joinIntoPdf(pages.map(({ fileUri }) => fileUri))
  await checkFile(pdf)
  const name = first?.fileName?.replace(/\.\w+$/, '') || 'document'
  return { fileUri: pdf.fileUri, fileName: `${name}.pdf`, mimeType: pdf.mimeType }
}

export default function DocumentUploadPreviewScreen({
  navigation,
  route,
}: ScreenProps<DocumentUploadRoutes, 'DocumentUploadPreview'>) {
  const { pages, ...picking } = route.params
  const t = useT()
  const { guard, isSending } = useSendGuard()
  useIsUnfinished(true)
  // Each page has opened a picker and a preview.
  const close = useCloseScreen(...pages.flatMap(() => ['DocumentUploadPicker', 'DocumentUploadPreview']))

  function explain(error: unknown) {
    if (error instanceof SessionEndedError) return
    Logger.warn('Could not join the pages of a document', { error })
    const message =
      error instanceof RefusedFileError
        ? t(`commonMobile:documentPicker.error.${error.reason}`, { megabytes: MAX_FILE_MEGABYTES })
        : t('app:documentUpload.notJoined')
    showToast({ variant: 'negative', message })
  }

  async function confirm() {
    const file = await toOneFile(pages).catch(explain)
    // The member may have gone back while the pages were being joined.
    if (!file || !close()) return undefined
    callbacksOf(picking.callbacks)?.onConfirmed(file)
    return DONE
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav alwaysShowTitle title={picking.titleOverride} leftItem={<Screen.BackButton />} />
      <PagesPreview pages={pages} />
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px12">
          <Button size="lg" progress={isSending} onPress={() => guard(confirm)}>
            {t('app:documentUpload.confirmButton')}
          </Button>
          {PAGE_TYPES.includes(pages.at(-1)?.mimeType ?? '') && (
            <Button
              size="lg"
              variant="secondary"
              disabled={isSending}
              onPress={() =>
                navigation.navigate('DocumentUploadPicker', { ...picking, previousPages: pages })
              }
            >
              {t('app:documentUpload.addPageButton')}
            </Button>
          )}
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
