import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { ProductVisuals } from '../../products/page/ProductVisuals'
import { useVTOContext, useVTOContextForFrame } from '../try-on/photos/useVTOContext'
import { FrameVisual } from './FrameVisual'
import { TryOnThumbnail } from './TryOnThumbnail'
import { startOf, visualsOf } from './visuals'

interface Props {
  frame: EyewearFrame
  size: { width: number; height: number }
  /** Left out where the frame can’t be tried on. */
  onTryOn?(): void
}

export function EyewearProductVisual({ frame, size, onTryOn }: Props) {
  const { trackEvent } = useTracking()
  const { getMetadata } = useFeatureFlags()
  const { removePhoto } = useVTOContext()
  const { vtoPhotos } = useVTOContextForFrame(frame)
  const visuals = visualsOf(frame, vtoPhotos)
  const track = (name: string) =>
    trackEvent({ name: 'button_clicked', properties: { name, content: frame.code } })

  function removePhotoAt(place: number) {
    const visual = visuals[place]
    if (visual?.type === 'vto_photo') removePhoto(visual.photo.photoId)
  }

  return (
    <ProductVisuals
      title={frame.name}
      pictures={visuals.map((visual, place) => (
        <FrameVisual
          key={visual.type === 'vto_photo' ? visual.photo.photoId : place}
          frame={frame}
          visual={visual}
        />
      ))}
      size={size}
      start={startOf(frame, getMetadata('eyewear_default_visual'))}
      onPick={() => track('eyewear_select_visual_picture')}
      onHold={vtoPhotos.length > 0 ? removePhotoAt : undefined}
    >
      {onTryOn && (
        <TryOnThumbnail
          onPress={() => {
            track('eyewear_select_visual_vto')
            onTryOn()
          }}
        />
      )}
    </ProductVisuals>
  )
}
