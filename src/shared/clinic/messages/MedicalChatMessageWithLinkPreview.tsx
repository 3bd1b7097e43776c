/*
 * Shows a message's text at once and, when the linked page has been read, adds a card with its
 * image, title and host. If no preview comes of it, the plain text with its links simply stays. A
 * press on the card opens the link.
 */
import { StyleSheet } from 'react-native'
import { PressArea, Text } from '@/design-system'
import { useLoaded } from '@/foundation/useLoaded'
import { Image } from '@/platform/Image'
import { links } from '@/platform/links'
import { readPublicPage } from '@/platform/publicPage'
import { readLinkPreview, withoutTrailingLink } from './linkPreview'
import { MessageText, type TextLook } from './MessageText'
import type { Piece } from './textLinks'

interface Props {
  link: string
  pieces: Piece[]
  look: TextLook
  isOwn: boolean
}

export function MedicalChatMessageWithLinkPreview({ link, pieces, look, isOwn }: Props) {
  // `useLoaded` is not told of `link`, so another link needs a new instance, which
  // `MedicalChatBubble` ensures with its `key`. A page that reads as null is passed on as empty
  // text.
  const preview = useLoaded(async () => readLinkPreview(link, (await readPublicPage(link)) ?? ''))
  if (!preview) return <MessageText pieces={pieces} look={look} />

  // When nothing is left beside the link, the card stands alone.
  const rest = withoutTrailingLink(pieces, link)
  return (
    <>
      {rest.length > 0 && <MessageText pieces={rest} look={look} />}
      <PressArea role="link" sx={{ gap: '$px4' }} onPress={() => links.open(link)}>
        {/* A copy on the disk would tell what the conversation is about. */}
        {preview.image && (
          <Image source={preview.image} cachePolicy="none" accessibilityLabel="" style={styles.image} />
        )}
        {preview.title ? (
          <Text size="size14" weight="medium" color={look.color}>
            {preview.title}
          </Text>
        ) : null}
        <Text size="size12" color={isOwn ? 'grey50' : 'grey700'}>
          {preview.host}
        </Text>
      </PressArea>
    </>
  )
}

const styles = StyleSheet.create({ image: { width: 250, maxWidth: '100%', height: 150, borderRadius: 8 } })
