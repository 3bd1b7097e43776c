import { useState } from 'react'
import WebView, { type WebViewMessageEvent } from 'react-native-webview'
import { links } from './links'
import { webViewProps } from './webView'
import { messengerPage, type MessengerEvent, type MessengerSettings } from './messengerPage'

export interface WebMessengerProps extends MessengerSettings {
  /** An address of ours: the messenger takes it for the site that it stands on. */
  site: string
  /** What a screen reader calls it. */
  label: string
  onReady(): void
  /** The member has closed the messenger, whose place is then empty. */
  onClose(): void
  onFailure(): void
}

/** The support messenger for browsers, which fills the space that it is given. It leaves no session behind. */
export function WebMessenger({ site, label, onReady, onClose, onFailure, ...settings }: WebMessengerProps) {
  const reactions: Record<MessengerEvent, () => void> = {
    ready: onReady,
    closed: onClose,
    failed: onFailure,
  }
  // A page that changed would load again, in the middle of a conversation.
  const [source] = useState(() => ({ html: messengerPage(settings), baseUrl: site }))
  return (
    <WebView
      {...webViewProps}
      source={source}
      aria-label={label}
      onMessage={({ nativeEvent }: WebViewMessageEvent) => reactions[nativeEvent.data as MessengerEvent]?.()}
      // While the member is in another app, the system may end the page, which then stays white.
      onContentProcessDidTerminate={onFailure}
      onRenderProcessGone={onFailure}
      onOpenWindow={({ nativeEvent }) => void links.open(nativeEvent.targetUrl)}
    />
  )
}
