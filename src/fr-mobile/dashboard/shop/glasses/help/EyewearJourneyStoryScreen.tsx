import { Box, Button, Emoji, Heading, Highlight, Plimsy, VStack, type PlimsyProps } from '@/design-system'
import { useRedirectToShop } from '../../../../shopping/useRedirectToShop'
import { useT } from '../../../../typed'
import { Story } from '../story/Story'
import { BrandPicture } from './BrandPicture'

const TEXTS = 'eyewear:journeyStory'
const MARKED = { highlight: Highlight }

const BRANDS = [
  { brand: 'eco', name: 'Eco', pictos: ['🌿', '👌'] },
  { brand: 'gigi', name: 'Gigi Studios', pictos: ['🎨', '✨'] },
  { brand: 'heyelander', name: 'Heyelander', pictos: ['☀️', '🚲'] },
  { brand: 'maryll', name: 'Maryll', pictos: ['📖', '🎬'] },
] as const

/** How the store for glasses works, told in under a minute. */
export default function EyewearJourneyStoryScreen() {
  const t = useT()
  const redirectToShop = useRedirectToShop()
  return (
    <Story
      id="eyewear_journey_story"
      slides={[
        {
          title: t.rich(`${TEXTS}.price.title`, MARKED),
          text: t(`${TEXTS}.price.text`),
          picture: <Mascot expression="glasses" />,
        },
        {
          question: t(`${TEXTS}.how.question`),
          title: t.rich(`${TEXTS}.how.answer`, MARKED),
          picture: (
            <VStack gap="$px16">
              {(['choose', 'prescription', 'delivery'] as const).map((step) => (
                <Heading key={step} variant="sm" marginBottom={0}>
                  {t(`${TEXTS}.how.${step}`)}
                </Heading>
              ))}
            </VStack>
          ),
        },
        ...BRANDS.map(({ brand, name, pictos }) => ({
          title: name,
          text: t(`eyewear:brands.${brand}`),
          picture: <BrandPicture {...{ name, pictos }} />,
        })),
        {
          title: t.rich(`${TEXTS}.tryOn.title`, MARKED),
          text: t(`${TEXTS}.tryOn.text`),
          picture: (
            <Box sx={{ alignItems: 'center' }}>
              <Emoji visual="🕶️" size={120} />
            </Box>
          ),
        },
        {
          title: t(`${TEXTS}.ready.title`),
          text: t(`${TEXTS}.ready.text`),
          picture: <Mascot expression="happy" />,
        },
      ]}
    >
      <Button size="lg" onPress={() => redirectToShop({ storeType: 'glasses' })}>
        {t(`${TEXTS}.ready.button`)}
      </Button>
    </Story>
  )
}

const Mascot = ({ expression }: Pick<PlimsyProps, 'expression'>) => (
  <Box sx={{ alignItems: 'center' }}>
    <Plimsy color="white" expression={expression} size={200} />
  </Box>
)
