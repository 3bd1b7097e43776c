import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { Button, Text, VStack } from '@/design-system'
import { useOpen, useT } from '../../../../typed'
import { ColoredBox } from '../../optics/ColoredBox'
import { FrameSizeLocation } from '../frame/FrameSizeLocation'
import { DimensionsDetailsHeader } from './DimensionsDetailsHeader'

/** The frame’s size, and how members find their own. */
export function DimensionsDetails({ frame }: { frame: EyewearFrame }) {
  const t = useT()
  const open = useOpen()
  const openGuide = open('EyewearFindRightSizeStoryModal', undefined, { button: 'eyewear_help_frame_sizing' })
  return (
    <VStack gap="$px16">
      <DimensionsDetailsHeader forKid={frame.forKid} sizes={frame.sizes} traits={frame.traits} />
      <ColoredBox>
        <VStack gap="$px16">
          <FrameSizeLocation />
          <Text>{`${t('eyewear:size.doubting')} ${t('eyewear:size.disclaimer')}`}</Text>
          <Button size="sm" variant="secondary" onPress={openGuide}>
            {t('eyewear:size.sizeGuideCTA')}
          </Button>
        </VStack>
      </ColoredBox>
    </VStack>
  )
}
