import { useEffect, useEffectEvent, useRef } from 'react'
import { drawMessenger, type Opening } from './supportMessenger.web'
import type { WebMessengerProps } from './webMessenger'

function toOpening([view, argument]: WebMessengerProps['opening']): Omit<Opening, 'sender'> {
  if (view === 'showNewMessage') return { view: 'new', initialMessage: argument }
  return { view: view === 'showConversation' ? { id: argument } : 'list' }
}

export function WebMessenger(props: WebMessengerProps) {
  const place = useRef<HTMLDivElement>(null)
  const draw = useEffectEvent(() => {
    const { member, opening, onReady, onFailure } = props
    const sender = member ? { userId: member.id, hash: member.hash } : { visitorId: crypto.randomUUID() }
    const { content, loaded, stop } = drawMessenger({ ...toOpening(opening), sender })
    place.current?.replaceChildren(...content)
    loaded.then(onReady, onFailure)
    return stop
  })
  useEffect(() => draw(), [])
  return <div ref={place} role="region" aria-label={props.label} className="kivo-chat" style={{ flex: 1 }} />
}
