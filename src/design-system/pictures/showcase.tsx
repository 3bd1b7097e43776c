/*
 * Lays out the character, avatars, groups and emojis for comparison by eye. The faces, the avatar
 * colours and the last section are built from the keys of their own tables, so a new entry appears
 * here by itself. The other examples are written by hand and show special cases, such as an avatar
 * with no picture or a flag drawn as text.
 */
import { VStack } from '../box/stacks'
import { Example } from '../showcase/Example'
import { tumbitColors, type TumbitColor } from '../tokens/colors'
import { BaseText } from '../typography/BaseText'
import { Avatar } from './Avatar'
import { AvatarGroup } from './AvatarGroup'
import { expressions, type Expression } from './character'
import { Emoji } from './Emoji'
import { pictures } from './emojiTable.generated'
import { Plimsy } from './Plimsy'
import { TumbitExpressionCool, TumbitExpressionHappy, TumbitExpressionHappyWhite } from './tumbitExpressions'

/**
 * Kept by hand, so a new avatar size has to be added here. The order matters too: the groups below
 * skip the first two with `slice(2)`, because `AvatarGroup` has no smaller size for size20 and
 * size24 and would draw both avatars at full size.
 */
const avatarSizes = ['size20', 'size24', 'size32', 'size40', 'size48', 'size60', 'size84'] as const

export default function PicturesShowcase() {
  // `Object.keys` is typed as plain strings, hence the casts. The avatars in "blue" get a blue
  // ground but the indigo character, since `Avatar` swaps that colour.
  return (
    <>
      <Example title="The character’s faces" row>
        {(Object.keys(expressions) as Expression[]).map((expression) => (
          <VStack key={expression} sx={{ alignItems: 'center' }}>
            <Plimsy expression={expression} size="$px56" />
            <BaseText size="size12" color="grey700">
              {expression}
            </BaseText>
          </VStack>
        ))}
      </Example>
      <Example title="Bodies, colours, and the face alone" row>
        <Plimsy color="blue" sx={{ rotateZ: '-15deg' }} />
        <Plimsy color="pink" />
        <Plimsy color="red" />
        <Plimsy visual="eggy" color="indigo" expression="glasses" />
        <Plimsy visual="baby" color="orange" expression="laughing" />
        <TumbitExpressionHappyWhite width={48} height={48} />
        <TumbitExpressionHappy width={48} height={48} />
        <TumbitExpressionCool width={48} height={48} />
      </Example>
      <Example title="Avatars" row>
        {avatarSizes.map((size) => (
          <Avatar key={size} size={size} emoji="woman_health_worker" backgroundColor="blue50" />
        ))}
        {(Object.keys(tumbitColors) as TumbitColor[]).map((color) => (
          <Avatar key={color} tumbit="winking" color={color} />
        ))}
        <Avatar image={pictures.EmojiconHospital} withBadge />
        <Avatar />
      </Example>
      <Example title="Avatar groups" row>
        <AvatarGroup fallback={<Avatar tumbit="happy" />} />
        {avatarSizes.slice(2).map((size) => (
          <AvatarGroup key={size} size={size}>
            <Avatar tumbit="happy" color="pink" />
            <Avatar emoji="🩺" backgroundColor="blue50" />
          </AvatarGroup>
        ))}
      </Example>
      <Example title="A short name, a skin tone, and a glyph without a picture" row>
        <Emoji visual=":partying_face:" />
        <Emoji visual="👍🏽" aria-label="Thumbs up" />
        <Emoji visual="🇫🇷" />
      </Example>
      <Example title="Every emoji and illustration" row>
        {Object.keys(pictures).map((visual) => (
          <Emoji key={visual} visual={visual} size="size32" />
        ))}
      </Example>
    </>
  )
}
