import { useMemo, useState } from 'react'
import { PanResponder, View } from 'react-native'
import { Box, Button, HStack, PressArea, Screen, VStack } from '@/design-system'
import { DocumentPreview } from '@/shared/common-mobile/document-preview/DocumentPreview'
import type { PickedFile } from '@/shared/common-mobile/uploads/copies'
import { useT } from '../../../typed'

const SWIPE_DISTANCE = 40

interface Props {
  /** At least one page. */
  previewedDocs: readonly Pick<PickedFile, 'fileUri' | 'mimeType'>[]
  onDocValidated(): void
  onAddPage(): void
  isUploading?: boolean
}

/** The pages of a picked document, one at a time. It fills the screen under the bar. */
export function CustomDocumentPreview({
  previewedDocs,
  onDocValidated,
  onAddPage,
  isUploading = false,
}: Props) {
  const t = useT()
  const last = previewedDocs.length - 1
  // A choice holds for the pages that it was made among, so a page just added is shown.
  const pages = previewedDocs.map(({ fileUri }) => fileUri).join()
  const [choice, setChoice] = useState({ pages, index: last })
  const index = choice.pages === pages ? choice.index : last
  const page = previewedDocs[index]

  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy, numberActiveTouches }) =>
          last > 0 && numberActiveTouches === 1 && Math.abs(dx) > Math.max(SWIPE_DISTANCE, 2 * Math.abs(dy)),
        // The distance counts from here on, so the direction is read from the speed as well.
        onPanResponderRelease: (_, { dx, vx }) =>
          setChoice({ pages, index: Math.min(last, Math.max(0, index - Math.sign(dx || vx))) }),
      }),
    [pages, index, last],
  )

  return (
    <>
      <View style={{ flex: 1 }} {...swipe.panHandlers}>
        {page && <DocumentPreview key={page.fileUri} fileUri={page.fileUri} documentType={page.mimeType} />}
      </View>
      {last > 0 && (
        <HStack sx={{ justifyContent: 'center', flexWrap: 'wrap' }}>
          {previewedDocs.map(({ fileUri }, rank) => (
            <PressArea
              key={fileUri}
              aria-label={t('frShared:customDocumentPreview.page', { page: rank + 1, total: last + 1 })}
              aria-current={rank === index}
              sx={{ width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }}
              onPress={() => setChoice({ pages, index: rank })}
            >
              <Box
                sx={{
                  width: 8,
                  height: 8,
                  borderRadius: 4,
                  backgroundColor: rank === index ? 'action' : 'grey300',
                }}
              />
            </PressArea>
          ))}
        </HStack>
      )}
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px8">
          <Button size="lg" progress={isUploading} onPress={() => onDocValidated()}>
            {t('frShared:postCareActionsScreenV2.summaryUploadDoc.button.validateDocument')}
          </Button>
          <Button size="lg" variant="secondary" disabled={isUploading} onPress={() => onAddPage()}>
            {t(
              `frShared:postCareActionsScreenV2.summaryUploadDoc.button.${last ? 'addPage' : 'multiPageDoc'}`,
            )}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </>
  )
}
