import { Box, Emoji, Plimsy } from '@/design-system'
import { useCanOpenStore } from '../../../../shopping/useStores'
import { useT } from '../../../../typed'
import { TalkToOpticianCTA } from '../../../service-buttons/TalkToOpticianCTA'
import { FrameSizeLocation } from '../frame/FrameSizeLocation'
import { DimensionsDetailsHeader } from '../product/DimensionsDetailsHeader'
import { Story } from '../story/Story'
import { EXAMPLE, EyewearSizesSchema, SIZES, SizesSchemaWith } from './EyewearSizesSchema'
import { SizePicture } from './SizePicture'

/** How to read one's size on a frame that fits. */
export default function EyewearFindRightSizeStoryScreen() {
  const t = useT()
  const canOpenStore = useCanOpenStore('glasses')

  const slides = [
    {
      name: 'question',
      picture: (
        <Box aria-hidden sx={{ alignItems: 'center', gap: '$px8' }}>
          <Emoji visual="❔" size="size64" />
          <Plimsy color="white" expression="think" size={200} />
        </Box>
      ),
    },
    {
      name: 'location',
      picture: (
        <>
          <FrameSizeLocation />
          <EyewearSizesSchema />
        </>
      ),
    },
    ...SIZES.map((name) => ({
      name,
      picture: (
        <>
          <SizePicture measured={name} />
          <SizesSchemaWith lit={name} />
        </>
      ),
    })),
    {
      name: 'known',
      // Whoever can't buy here may not ask what the store's frames are like.
      picture: canOpenStore ? (
        <Box sx={{ padding: '$px16', borderRadius: '$px24', backgroundColor: 'white' }}>
          <DimensionsDetailsHeader forKid={false} sizes={EXAMPLE} traits={['size_medium']} highlightSizes />
        </Box>
      ) : (
        <EyewearSizesSchema highlightLenseWidth highlightBridgeWidth highlightArmLength />
      ),
    },
  ] as const

  return (
    <Story
      id="eyewear_find_right_size_story"
      slides={slides.map(({ name, picture }) => ({
        title: t(`eyewear:sizeGuide.${name}.title`),
        text: t(`eyewear:sizeGuide.${name}.text`),
        picture,
      }))}
    >
      <TalkToOpticianCTA
        type="button"
        variant="secondary"
        size="lg"
        context="eyewear"
        title={t('eyewear:opticianCTA.titleHelpCenter')}
      />
    </Story>
  )
}
