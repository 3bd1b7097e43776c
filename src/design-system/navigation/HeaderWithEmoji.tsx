import { HStack } from '../box/stacks'
import { Emoji } from '../pictures/Emoji'
import { HeadingNext } from '../typography/HeadingNext'

interface Props {
  emoji: string
  text: string
}

/** A small heading behind its emoji. */
export const HeaderWithEmoji = ({ emoji, text }: Props) => (
  <HStack gap="$px8" sx={{ alignItems: 'center' }}>
    <Emoji visual={emoji} size="size24" />
    <HeadingNext level="h2" size="sm" sx={{ flex: 1 }}>
      {text}
    </HeadingNext>
  </HStack>
)
