import { useMemo, useState } from 'react'
import { PanResponder, View } from 'react-native'
import { Box, HStack, IconButton, PressArea } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { DocumentPreview } from './DocumentPreview'
import { useT } from './typed'

const SWIPE_DISTANCE = 40

interface Props {
  /** At least one. */
  pages: readonly Pick<LocalFile, 'fileUri' | 'mimeType'>[]
  /** Offered for each page as long as there are others. */
  onTakeOut?(fileUri: string): void
}

/** The pages of a picked document, one at a time and the last one first. A swipe or a dot turns them. */
export function PagesPreview({ pages, onTakeOut }: Props) {
  const t = useT()
  const last = pages.length - 1
  // A choice holds for the pages that it was made among, so a page just added is shown.
  const among = pages.map(({ fileUri }) => fileUri).join()
  const [choice, setChoice] = useState({ among, index: last })
  const index = choice.among === among ? choice.index : last
  const page = pages[index]

  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy, numberActiveTouches }) =>
          last > 0 && numberActiveTouches === 1 && Math.abs(dx) > Math.max(SWIPE_DISTANCE, 2 * Math.abs(dy)),
        // The distance counts from here on, so the direction is read from the speed as well.
        onPanResponderRelease: (_, { dx, vx }) =>
          setChoice({ among, index: Math.min(last, Math.max(0, index - Math.sign(dx || vx))) }),
      }),
    [among, index, last],
  )

  return (
    <>
      <View style={{ flex: 1 }} {...swipe.panHandlers}>
        {page && <DocumentPreview key={page.fileUri} fileUri={page.fileUri} documentType={page.mimeType} />}
      </View>
      {last > 0 && (
        <HStack sx={{ alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap' }}>
          {pages.map(({ fileUri }, rank) => (
            <PressArea
              key={fileUri}
              aria-label={t('commonMobile:documentPreview.page', { page: rank + 1, total: last + 1 })}
              aria-current={rank === index}
              sx={{ width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }}
              onPress={() => setChoice({ among, index: rank })}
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
          {onTakeOut && page && (
            <IconButton
              variant="secondary"
              visual="Trash"
              accessibilityLabel={t('commonMobile:documentPreview.takeOut', { page: index + 1 })}
              onPress={() => onTakeOut(page.fileUri)}
            />
          )}
        </HStack>
      )}
    </>
  )
}
