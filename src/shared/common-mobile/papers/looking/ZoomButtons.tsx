import { HStack, IconButton, Text, useKeepToastsAbove } from '@/design-system'
import { limitZoom, ZOOM_STEP, type Zoomable } from '@/platform/zoom'
import { useT } from './typed'

/** At a limit a button stays enabled: disabling it would drop the keyboard's focus. */
export function ZoomButtons({ zoom, onZoom }: Omit<Zoomable, 'label'>) {
  const t = useT()
  const keepToastsAbove = useKeepToastsAbove()
  return (
    <HStack
      onLayout={keepToastsAbove}
      gap="$px8"
      sx={{ alignItems: 'center', justifyContent: 'center', paddingVertical: '$px8' }}
    >
      <IconButton
        visual="MinusAlt"
        variant="secondary"
        accessibilityLabel={t('commonMobile:documentPreview.zoomOut')}
        onPress={() => onZoom(limitZoom(zoom - ZOOM_STEP))}
      />
      <Text aria-live="polite" size="size14" color="grey700" textAlign="center" sx={{ minWidth: 56 }}>
        {t('commonMobile:documentPreview.zoom', { percent: Math.round(zoom * 100) })}
      </Text>
      <IconButton
        visual="Plus"
        variant="secondary"
        accessibilityLabel={t('commonMobile:documentPreview.zoomIn')}
        onPress={() => onZoom(limitZoom(zoom + ZOOM_STEP))}
      />
    </HStack>
  )
}
