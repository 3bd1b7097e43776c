import { photo } from '../../list/showcase'
import { Example } from '../../showcase/Example'
import { BaseText } from '../../typography/BaseText'
import { Avatar } from './Avatar'
import { Decor, swatchColors } from './Decor'
import { Emoji } from './Emoji'
import { emojiList } from './emojiList'

export default function WebPicturesShowcase() {
  return (
    <>
      <Example title="Avatars" row>
        {(['size20', 'size24', 'size32', 'size40', 'size48', 'size60', 'size84'] as const).map((size) => (
          <Avatar key={size} size={size} imageURL={photo} />
        ))}
        <Avatar imageURL={photo} withBadge />
        <Avatar withBadge badgeColor="positive500" />
      </Example>
      <Example title="A short name, a skin tone, and a glyph without a picture" row>
        <Emoji visual=":partying_face:" size="size48" />
        <Emoji visual="👍🏽" size="size48" aria-label="Thumbs up" />
        <Emoji visual="🇫🇷" size="size48" />
        <Emoji visual="🇫🇷" size="size48" fallbackSrc={photo} />
      </Example>
      <Example title="As large as the words">
        <BaseText size="size24">
          Sleep well <Emoji visual="😴" /> and late <Emoji visual="🌙" useNativeGlyphs />
        </BaseText>
      </Example>
      <Example title="Decor: swatches" row>
        {swatchColors.map((color) => (
          <Decor key={color} type="breakdown_color" color={color} />
        ))}
      </Example>
      <Example title="Every illustration" row>
        {emojiList.map((visual) => (
          <Emoji key={visual} visual={visual} size="size32" />
        ))}
      </Example>
    </>
  )
}
