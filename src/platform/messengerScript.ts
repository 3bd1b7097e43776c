// Runs in the page of messengerPage.ts, into which scripts/bundle-messenger.mjs puts it.
import Intercom, * as messenger from '@intercom/messenger-js-sdk'
import type { MessengerEvent, MessengerSettings } from './messengerPage'

declare global {
  interface Window {
    ReactNativeWebView: { postMessage(text: string): void }
  }
}

const LONGEST_LOAD_MS = 20_000

const tell = (event: MessengerEvent) => window.ReactNativeWebView.postMessage(event)

const settings: MessengerSettings = JSON.parse(document.getElementById('settings')?.textContent ?? '')
const { appId = '', member, language, attributes, opening } = settings

// A private web view forgets its cookies, but on Android not what a page has stored: it may be an earlier member's.
for (const key of Object.keys(localStorage)) if (key.includes('intercom')) localStorage.removeItem(key)

// The kit fetches the messenger, and says nothing when it can't.
const loading = new AbortController()
const timer = setTimeout(() => tell('failed'), LONGEST_LOAD_MS)
window.addEventListener('error', ({ target }) => target instanceof HTMLScriptElement && tell('failed'), {
  capture: true,
  signal: loading.signal,
})

Intercom({
  ...attributes,
  app_id: appId,
  region: 'eu',
  language_override: language,
  hide_default_launcher: true,
  ...(member && {
    user_id: member.id,
    user_hash: member.hash,
    email: member.email,
    name: member.name,
  }),
})
messenger.onShow(() => {
  clearTimeout(timer)
  loading.abort()
  tell('ready')
})
messenger.onHide(() => tell('closed'))
const [view, argument = ''] = opening
messenger[view](argument)
