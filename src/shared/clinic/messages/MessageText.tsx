import { A, Text, type TextProps } from '@/design-system'
import { alerts } from '@/platform/alerts'
import { links } from '@/platform/links'
import { keepMarksAttached } from '@/shared/common-mobile/chat/keepMarksAttached'
import { useT, type ClinicT } from '../typed'
import type { Piece } from './textLinks'

export type TextLook = Pick<TextProps, 'size' | 'color' | 'italic'>

// Not through `href`, whose failure is logged with the link: it is part of a private message.
function open(url: string, written: string, t: ClinicT) {
  if (!url.startsWith('tel:')) return void links.open(url)
  alerts.choose({
    title: written,
    options: [
      { text: t('medicalChat:conversation.actions.call'), onPress: () => links.open(url) },
      {
        text: t('medicalChat:conversation.actions.text'),
        onPress: () => links.open(url.replace('tel:', 'sms:')),
      },
    ],
    cancelText: t('medicalChat:conversation.actions.cancel'),
  })
}

export function MessageText({ pieces, look }: { pieces: Piece[]; look: TextLook }) {
  const t = useT()
  return (
    <Text {...look} textAlign="left">
      {pieces.map(({ text, url }, index) =>
        url ? (
          <A
            key={index}
            color={look.color}
            sx={{ textDecorationLine: 'underline' }}
            onPress={() => open(url, text, t)}
          >
            {text}
          </A>
        ) : (
          keepMarksAttached(text)
        ),
      )}
    </Text>
  )
}
