import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, colors, Emoji, Plimsy, Screen, StorySlideshow, withAlpha } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useCanOpenStore } from '../../../../shopping/useStores'
import { useT } from '../../../../typed'
import { TalkToOpticianCTA } from '../../../service-buttons/TalkToOpticianCTA'
import { FrameSizeLocation } from '../frame/FrameSizeLocation'
import { DimensionsDetailsHeader } from '../product/DimensionsDetailsHeader'
import { EXAMPLE, EyewearSizesSchema } from './EyewearSizesSchema'
import { SizePicture } from './SizePicture'
import { Slide } from './Slide'

const progressStyle = {
  progressBar: { backgroundColor: withAlpha(colors.black, 0.4) },
  progress: { backgroundColor: withAlpha(colors.black, 0.6) },
}

/** How to read one's size on a frame that fits. */
export default function EyewearFindRightSizeStoryScreen() {
  const t = useT()
  const close = useCloseScreen()
  const canOpenStore = useCanOpenStore('glasses')
  const { bottom } = useSafeAreaInsets()
  const [index, setIndex] = useState(0)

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
    {
      name: 'lenseWidth',
      picture: (
        <>
          <SizePicture measured="lenseWidth" />
          <EyewearSizesSchema highlightLenseWidth />
        </>
      ),
    },
    {
      name: 'bridgeWidth',
      picture: (
        <>
          <SizePicture measured="bridgeWidth" />
          <EyewearSizesSchema highlightBridgeWidth />
        </>
      ),
    },
    {
      name: 'armLength',
      picture: (
        <>
          <SizePicture measured="armLength" />
          <EyewearSizesSchema highlightArmLength />
        </>
      ),
    },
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
    <Box sx={{ flex: 1, backgroundColor: 'action50' }}>
      <StorySlideshow
        items={slides.map(({ name, picture }) => ({
          content: (
            <Slide title={t(`eyewear:sizeGuide.${name}.title`)} text={t(`eyewear:sizeGuide.${name}.text`)}>
              {picture}
            </Slide>
          ),
        }))}
        defaultDuration={6000}
        pauseOnLastItem
        progressStyle={progressStyle}
        onSlideChange={setIndex}
        onComplete={close}
      >
        <Box sx={{ alignSelf: 'flex-end', padding: '$px16' }}>
          <Screen.BackButton visual="Close" onPress={close} />
        </Box>
      </StorySlideshow>
      {/* Within a slide it would lie under what takes the taps. */}
      {index === slides.length - 1 && (
        <Box sx={{ position: 'absolute', left: 16, right: 16, bottom: Math.max(bottom, 16) }}>
          <TalkToOpticianCTA
            type="button"
            variant="secondary"
            size="lg"
            context="eyewear"
            title={t('eyewear:opticianCTA.titleHelpCenter')}
          />
        </Box>
      )}
    </Box>
  )
}
