import { useEffect, type ReactNode } from 'react'
import { Box, Button, Emoji, Heading, Plimsy, Screen, StorySlideshow, Text, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useRedirectToShop } from '../../../../shopping/useRedirectToShop'
import { useT } from '../../../../typed'
import { Slide } from '../size-guide/Slide'

const TEXTS = 'eyewear:journeyStory'
const SLIDE_MS = 6000

const BRANDS = [
  { brand: 'eco', name: 'Eco', pictos: ['🌱', '♻️'] },
  { brand: 'gigi', name: 'Gigi Studios', pictos: ['🎨', '☀️'] },
  { brand: 'heyelander', name: 'Heyelander', pictos: ['⛰️', '🌊'] },
  { brand: 'maryll', name: 'Maryll', pictos: ['🧵', '✨'] },
] as const

/** How the store for glasses works, told in under a minute. */
export default function EyewearJourneyStoryScreen() {
  const t = useT()
  const close = useCloseScreen()
  const redirectToShop = useRedirectToShop()
  const { trackEvent } = useTracking()
  useEffect(() => {
    trackEvent({ name: 'story_viewed', properties: { name: 'eyewear_journey_story' } })
  }, [trackEvent])

  const slide = (content: ReactNode) => ({ content })
  const slides = [
    slide(
      <Slide title={t(`${TEXTS}.price.title`)} text={t(`${TEXTS}.price.text`)}>
        <Box sx={{ alignItems: 'center' }}>
          <Plimsy expression="glasses" size={220} />
        </Box>
      </Slide>,
    ),
    slide(
      <Slide title={t(`${TEXTS}.how.title`)} text={t(`${TEXTS}.how.text`)}>
        <VStack gap="$px16">
          {(['choose', 'prescription', 'delivery'] as const).map((step) => (
            <Heading key={step} variant="sm" marginBottom={0}>
              {t(`${TEXTS}.how.${step}`)}
            </Heading>
          ))}
        </VStack>
      </Slide>,
    ),
    ...BRANDS.map(({ brand, name, pictos }) =>
      slide(
        <Slide title={name} text={t(`${TEXTS}.brands.${brand}`)}>
          <BrandPicture name={name} pictos={pictos} />
        </Slide>,
      ),
    ),
    slide(
      <Slide title={t(`${TEXTS}.tryOn.title`)} text={t(`${TEXTS}.tryOn.text`)}>
        <Box sx={{ alignItems: 'center' }}>
          <Emoji visual="🪞" size={120} />
        </Box>
      </Slide>,
    ),
    {
      disableTouchEvents: true,
      ...slide(
        <Slide title={t(`${TEXTS}.ready.title`)} text={t(`${TEXTS}.ready.text`)}>
          <Button size="lg" onPress={() => redirectToShop({ storeType: 'glasses' })}>
            {t(`${TEXTS}.ready.button`)}
          </Button>
        </Slide>,
      ),
    },
  ]
  return (
    <Screen.Container backgroundColor="white">
      <StorySlideshow
        items={slides}
        defaultDuration={SLIDE_MS}
        pauseOnLastItem
        onSlideChange={(index) =>
          trackEvent({
            name: 'story_slide_viewed',
            properties: { name: 'eyewear_journey_story', slide: index + 1 },
          })
        }
      >
        <Box sx={{ alignSelf: 'flex-end', padding: '$px16' }}>
          <Screen.BackButton visual="Close" onPress={close} />
        </Box>
      </StorySlideshow>
    </Screen.Container>
  )
}

/** A brand by its name, with what it stands for around it. */
const BrandPicture = ({ name, pictos }: { name: string; pictos: readonly string[] }) => (
  <Box
    sx={{
      alignSelf: 'center',
      width: 260,
      height: 260,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 130,
      backgroundColor: 'action50',
    }}
  >
    <Text size="size24" weight="medium" textAlign="center">
      {name}
    </Text>
    {pictos.map((picto, index) => (
      <Box key={picto} sx={{ position: 'absolute', bottom: 20, [index % 2 ? 'right' : 'left']: 20 }}>
        <Emoji visual={picto} size={60} />
      </Box>
    ))}
  </Box>
)
