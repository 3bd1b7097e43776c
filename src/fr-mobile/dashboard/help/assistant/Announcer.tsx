/*
 * Keeps a hidden status region for new assistant messages. It moves a window over the shared
 * message list, from what was handled before to what is complete, and speaks the texts in it that
 * aren't the member's.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Say } from '@/shared/common-mobile/chat/Say'
import { useContact } from './conversation/contact'

/** Tells screen readers what the assistant has said, once it is silent: never the pieces of an answer. */
export function Announcer() {
  const { messages, isBusy } = useContact((state) => state)
  const isWaiting = messages.at(-1)?.isLoading
  const count = isWaiting ? messages.length - 1 : messages.length
  // Starting with an empty window keeps a conversation that is already there from being read out
  // on mount.
  const [said, setSaid] = useState({ from: count, to: count })
  // Set while rendering, so React renders again at once, and count > said.to then stops it. After
  // two messages, a question and a loading answer give count 3 and the window 2 to 3, which holds
  // the member's text and says nothing; the finished answer moves it to 3 to 4.
  if ((isWaiting || !isBusy) && count > said.to) setSaid({ from: said.to, to: count })

  const words = messages
    .slice(said.from, said.to)
    .filter(({ isFromMember }) => !isFromMember)
    .flatMap(({ text, navigationInfo }) => [text, navigationInfo?.linkText])
    .filter(Boolean)
    .join(' ')
  return (
    <View role="status" style={styles.unseen}>
      {words ? <Say key={said.to} words={words} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', bottom: 0, width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})
