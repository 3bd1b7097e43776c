import { useState } from 'react'
import { Box, Icon, PressArea } from '@/design-system'
import { useT } from '../../../../typed'
import { THUMBNAIL } from '../../products/page/ProductVisuals'
import { EyewearVTOPhotoModal } from '../try-on/photos/EyewearVTOPhotoModal'
import { useVTOContext } from '../try-on/photos/useVTOContext'

const LONG_PRESS_MS = 3000

/** Leads to the mirror. Held for long, it asks for photos of the member instead. */
export function TryOnThumbnail({ onPress }: { onPress(): void }) {
  const t = useT()
  const { isVTOFromPhotoEnabled } = useVTOContext()
  const [isAsking, setIsAsking] = useState(false)
  return (
    <>
      <PressArea
        aria-label={t('eyewear:product.tryThemOn')}
        delayLongPress={LONG_PRESS_MS}
        onLongPress={isVTOFromPhotoEnabled ? () => setIsAsking(true) : undefined}
        onPress={onPress}
        sx={{ padding: 6 }}
      >
        <Box
          sx={{
            width: THUMBNAIL,
            height: THUMBNAIL,
            borderRadius: THUMBNAIL / 2,
            backgroundColor: 'action50',
            alignItems: 'center',
            justifyContent: 'center',
          }}
        >
          <Icon visual="VideoOn" size="size20" color="action500" />
        </Box>
      </PressArea>
      {isVTOFromPhotoEnabled && (
        <EyewearVTOPhotoModal isVisible={isAsking} onClose={() => setIsAsking(false)} />
      )}
    </>
  )
}
