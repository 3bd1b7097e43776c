import { SessionEndedError } from '@/api-sdk/core'
import { Button, Screen, showToast, VStack } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import type { ScreenProps } from '../../../app/feature'
import { callbacksOf } from '../../../navigation/callbacks'
import { useIsUnfinished } from '../../../navigation/unfinished'
import { useCloseScreen } from '../../../navigation/useCloseScreen'
import { PagesPreview } from '../../looking/PagesPreview'
import { toOneFile } from '../../sending/toOneFile'
import { PagesBackButton } from '../PagesBackButton'
import { refusalText } from '../refusalText'
import { withFileName } from '../withFileName'
import type { DocumentUploadRoutes } from './feature'
import { useT } from './typed'

export default function DocumentUploadPreviewScreen({
  navigation,
  route,
}: ScreenProps<DocumentUploadRoutes, 'DocumentUploadPreview'>) {
  const { pages, ...picking } = route.params
  const t = useT()
  const { guard, isSending } = useSendGuard()
  useIsUnfinished(true)
  const close = useCloseScreen('DocumentUploadPicker')
  const fresh = pages.filter(({ fileUri }) => !picking.keptUris.includes(fileUri))

  function explain(error: unknown) {
    if (error instanceof SessionEndedError) return
    Logger.warn('Could not join the pages of a document', { error })
    showToast({ variant: 'negative', message: refusalText(error, t), duration: 8000 })
  }

  async function confirm() {
    const { defaultName } = picking
    const named = defaultName ? pages.map((page) => withFileName(page, defaultName)) : pages
    const file = await toOneFile(named).catch(explain)
    // The member may have gone back while the pages were being joined.
    if (!file || !close()) return
    callbacksOf(picking.callbacks)?.onConfirmed(file)
  }

  const takeOut = (gone: string) =>
    navigation.setParams({ pages: pages.filter(({ fileUri }) => fileUri !== gone) })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={picking.titleOverride}
        leftItem={<PagesBackButton count={fresh.length} onBack={navigation.goBack} />}
      />
      <PagesPreview pages={pages} onTakeOut={isSending ? undefined : takeOut} />
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px12">
          <Button size="lg" progress={isSending} onPress={() => guard(confirm)}>
            {t('app:documentUpload.confirmButton')}
          </Button>
          <Button
            size="lg"
            variant="secondary"
            disabled={isSending}
            onPress={() => navigation.navigate('DocumentUploadPicker', { ...picking, previousPages: pages })}
          >
            {t('app:documentUpload.addPageButton')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
