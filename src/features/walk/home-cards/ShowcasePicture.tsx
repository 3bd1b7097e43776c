import { Box, CardCover, Emoji, HStack, Plimsy } from '@/design-system'
import type { ShowcaseVariant } from './getVariantForUser'

const Team = () => (
  <>
    <Plimsy color="indigo" size={72} />
    <Plimsy expression="love" size={96} />
    <Plimsy color="orange" size={72} />
  </>
)

const Reward = () => (
  <>
    <Plimsy expression="love" size={96} />
    <Emoji visual="🫐" size={64} />
  </>
)

/** Over the whole width of the card. */
export const ShowcasePicture = ({ variant }: { variant: ShowcaseVariant }) => (
  <CardCover>
    <Box sx={{ backgroundColor: variant === 'reward' ? 'pink50' : 'action50' }}>
      <HStack gap="$px8" sx={{ alignItems: 'flex-end', justifyContent: 'center', height: 128 }}>
        {variant === 'reward' ? <Reward /> : <Team />}
      </HStack>
    </Box>
  </CardCover>
)
