/*
 * Draws pieces of text in one paragraph, with those that have a `url` as underlined links. A press
 * goes to `open`, which opens web links directly and, for a phone number, first asks whether to
 * call or to text. The app's country helps to read a number written without its country code.
 */
import type { CountryCode } from 'libphonenumber-js/max'
import { A, Text, type TextProps } from '@/design-system'
import { alerts } from '@/platform/alerts'
import { links } from '@/platform/links'
import { keepMarksAttached } from '@/shared/common-mobile/chat/keepMarksAttached'
import { useCountry } from '@/shared/common-mobile/country/CountryProvider'
import { useT, type ClinicT } from '../typed'
import type { Piece } from './textLinks'

export type TextLook = Pick<TextProps, 'size' | 'color' | 'italic'>

/** A Belgian doctor's "0470 12 34 56" is a stranger's in France, where the member may live. */
const readNumber = (written: string, home: string) =>
  import('../phone/phoneNumbers').then(
    ({ numberFromAnywhere }) => numberFromAnywhere(written, home.toUpperCase() as CountryCode),
    () => written,
  )

// Not through `href`, whose failure is logged with the link: it is part of a private message.
function open(url: string, written: string, home: string, t: ClinicT) {
  if (!url.startsWith('tel:')) return void links.open(url)
  // Reading starts before the dialog is answered, and both options await the same promise. If the
  // module with the phone rules fails to load, the number is used as written.
  const number = readNumber(url.replace('tel:', ''), home)
  const reach = (scheme: 'tel' | 'sms') => async () => links.open(`${scheme}:${await number}`)
  alerts.choose({
    title: written,
    options: [
      { text: t('medicalChat:conversation.actions.call'), onPress: reach('tel') },
      { text: t('medicalChat:conversation.actions.text'), onPress: reach('sms') },
    ],
    cancelText: t('medicalChat:conversation.actions.cancel'),
  })
}

/**
 * The index can serve as key because the pieces hold no state of their own and follow from the
 * text.
 */
export function MessageText({ pieces, look }: { pieces: Piece[]; look: TextLook }) {
  const t = useT()
  const { country } = useCountry()
  return (
    <Text {...look} textAlign="left">
      {pieces.map(({ text, url }, index) =>
        url ? (
          <A
            key={index}
            color={look.color}
            sx={{ textDecorationLine: 'underline' }}
            onPress={() => open(url, text, country, t)}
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
