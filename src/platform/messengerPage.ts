import { messengerScript } from './messengerScript.generated'

export interface MessengerSettings {
  /** The workspace. */
  appId?: string
  /** `hash` is the server's signature of the id. Without a member, a visitor writes. */
  member?: { id: string; hash: string; email?: string; name?: string }
  language: string
  /** For support to read. */
  attributes?: Record<string, unknown>
  /** What it opens with, and the text or the id that this takes. */
  opening: ['show' | 'showMessages'] | ['showNewMessage' | 'showConversation', string]
}

/** What the page tells of itself. */
export type MessengerEvent = 'ready' | 'closed' | 'failed'

/** The page that a phone's web view shows. Names and messages are data in it, whatever they hold. */
export function messengerPage(settings: MessengerSettings) {
  const data = JSON.stringify(settings).replaceAll('<', String.raw`\u003c`)
  return `<!doctype html>
<html lang="${settings.language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<script type="application/json" id="settings">${data}</script>
<script>${messengerScript}</script>
</html>`
}
