import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Say } from '@/shared/common-mobile/chat/Say'
import { useT } from '../typed'
import type { ChatAuthor } from './ChatMessage'
import type { Row } from './rows'

/** The newest row, if it came after those that were there at first. A deletion uncovers no news. */
function useArrival(newest?: Row) {
  const [known, setKnown] = useState<{ time: number; id: string; isNews: boolean }>()
  if (!newest) return undefined
  const { _id: id, createdAt } = newest.message
  // The member's own messages bear the phone's time, which may be ahead of the server's.
  const time = newest.isOwn ? (known?.time ?? 0) : createdAt.getTime()
  if (!known || (id !== known.id && time >= known.time)) setKnown({ time, id, isNews: Boolean(known) })
  return known?.isNews && known.id === id ? newest : undefined
}

/** Tells screen readers what comes by itself. It names the author and leaves the words for the member to ask for. */
export function Announcer({ newest, typist }: { newest?: Row; typist?: ChatAuthor }) {
  const t = useT()
  const arrival = useArrival(newest)
  const nameOf = ({ name }: ChatAuthor) => ({ name: name || t('medicalChat:conversation.someone') })
  return (
    <View role="status" aria-atomic={false} style={styles.unseen}>
      {arrival && !arrival.isOwn && (
        <Say
          key={arrival.message._id}
          words={t('medicalChat:conversation.newMessage', nameOf(arrival.message.user))}
        />
      )}
      {newest?.message.error && (
        <Say key={`failed-${newest.message._id}`} words={t('medicalChat:conversation.sendingFailed')} />
      )}
      {typist && (
        <Say key={`typing-${typist._id}`} words={t('medicalChat:conversation.typing', nameOf(typist))} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', bottom: 0, width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})
