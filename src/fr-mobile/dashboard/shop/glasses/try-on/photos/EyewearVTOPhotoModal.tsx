import { Button, VStack } from '@/design-system'
import { useT } from '../../../../../typed'
import { InScreenBottomSheetModal } from '../../../in-screen/InScreenBottomSheetModal'
import { useVTOContext } from './useVTOContext'
import { useVTOPhotoSelector } from './useVTOPhotoSelector'

interface Props {
  isVisible: boolean
  onClose(): void
}

/** Asks where the photo comes from on which frames are tried on. */
export function EyewearVTOPhotoModal({ isVisible, onClose }: Props) {
  const t = useT()
  const { addPhoto } = useVTOContext()
  const { getPhotoFromCamera, getPhotoFromLibrary } = useVTOPhotoSelector()
  const handlers = {
    onCancel: onClose,
    onPhoto(photos: string[]) {
      addPhoto(photos)
      onClose()
    },
  }
  return (
    <InScreenBottomSheetModal
      isVisible={isVisible}
      onClose={onClose}
      title={t('eyewear:vtoFromPhoto.selectPhotoSource')}
    >
      <VStack gap="$px8">
        <Button onPress={() => getPhotoFromCamera({ cameraType: 'front', ...handlers })}>
          {t('eyewear:vtoFromPhoto.frontCamera')}
        </Button>
        <Button variant="secondary" onPress={() => getPhotoFromCamera({ cameraType: 'back', ...handlers })}>
          {t('eyewear:vtoFromPhoto.backCamera')}
        </Button>
        <Button variant="secondary" onPress={() => getPhotoFromLibrary(handlers)}>
          {t('eyewear:vtoFromPhoto.gallery')}
        </Button>
      </VStack>
    </InScreenBottomSheetModal>
  )
}
