import type { Page } from '@playwright/test'
import type { ReceivedMessage } from '../../local-server/common/support'
import { messengerPage, type MessengerSettings } from '../../src/platform/messengerPage'
import { backButton, button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { signOut } from '../harness/session'

const [fr, es] = [textsOf('fr', 'fr'), textsOf('es', 'es')]
const HOSTILE =
  '</script><script>document.title = "hacked"</script><img src=x onerror=document.title="hacked">'

const turnOn = (page: Page, name: string) =>
  page.request.post('/local/flags', { data: { name }, failOnStatusCode: true })

async function write(page: Page, text: string, words: { start: string; send: string }) {
  await button(page, words.start).click()
  await page.getByRole('textbox').fill(text)
  await button(page, words.send).click()
  await expect(page.getByRole('log')).toContainText(text)
  const received: ReceivedMessage[] = await (await page.request.get('/local/support')).json()
  return received.at(-1)
}

async function openFrenchChat(page: Page) {
  await page.getByRole('tab', { name: fr('app:tabs.profile') }).click()
  await button(page, fr('app:contactUsLink.cta.default')).click()
  await button(page, fr('app:contactCareScreen.body.sync.title')).click()
}

test('Malik’s chat opens in the app, and the next member finds nothing of it', async ({ app, page }) => {
  await turnOn(page, 'new_intercom_workspace_fr_web')
  await app.fault({ path: '/outside/intercom/conversations', status: 500, times: 1 })
  await app.openAs(member(140), { language: 'fr' })
  await openFrenchChat(page)
  await expect(heading(page, fr('app:intercomWebComposer.error.cantOpenChat'))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('app:cta.retry')).click()
  const words = { start: 'Nouvelle conversation', send: 'Envoyer' }
  expect(await write(page, HOSTILE, words)).toMatchObject({ channel: 'chat', userId: 140, text: HOSTILE })
  expect(await page.title()).not.toBe('hacked')
  await app.expectAccessible()

  await goBack(page)
  await goBack(page)
  await signOut(page, fr)
  await follow(page, 'kivomobile://login')
  await app.signIn(member(143))
  await openFrenchChat(page)
  await expect(button(page, words.start)).toBeVisible()
  await expect(shown(page, HOSTILE)).toHaveCount(0)
})

test('Marta’s chat opens in the app too', async ({ app, page }) => {
  await turnOn(page, 'new_intercom_workspace_es_web')
  await app.openAs(member(6101), { language: 'es', link: 'dorererodode://support' })
  await button(page, new RegExp(`${es('app:supportButtonOnline')}|${es('app:supportButtonOffline')}`)).click()
  const words = { start: 'Nueva conversación', send: 'Enviar' }
  expect(await write(page, 'Hola', words)).toMatchObject({ channel: 'chat', userId: 6101, text: 'Hola' })
  await backButton(page).click()
  await expect(heading(page, es('app:supportTitle'))).toBeVisible()
})

const SITE = 'https://members.example.test/'
const WIDGET = 'https://widget.intercom.io/widget/workspace'

const settings: MessengerSettings = {
  appId: 'workspace',
  member: { id: '140', hash: 'signed', name: HOSTILE },
  language: 'fr',
  attributes: { covidRelated: false },
  opening: ['showNewMessage', HOSTILE],
}

test('the page in a phone’s web view starts the messenger, and tells when it can’t', async ({
  page,
  app,
}) => {
  const told: string[] = []
  await page.exposeFunction('tell', (event: string) => void told.push(event))
  await page.addInitScript(() =>
    Object.assign(window, { ReactNativeWebView: { postMessage: Reflect.get(window, 'tell') } }),
  )
  await page.route(SITE, (route) =>
    route.fulfill({ contentType: 'text/html', body: messengerPage(settings) }),
  )
  // The real one also works off the calls that came before it.
  const widget = `window.calls = Intercom.q.map((call) => [...call]); calls.find(([name]) => name === 'onShow')[1]()`
  await page.route(WIDGET, (route) => route.fulfill({ contentType: 'text/javascript', body: widget }))

  await page.goto(SITE)
  await expect.poll(() => told).toEqual(['ready'])
  expect(await page.evaluate('intercomSettings')).toMatchObject({
    app_id: 'workspace',
    user_id: '140',
    user_hash: 'signed',
    name: HOSTILE,
    covidRelated: false,
  })
  expect(await page.evaluate('calls.at(-1)')).toEqual(['showNewMessage', HOSTILE])
  expect(await page.title()).toBe('')

  app.expectFailure(/widget\.intercom/)
  await page.route(WIDGET, (route) => route.abort())
  await page.evaluate(() => localStorage.setItem('intercom.state', 'of an earlier member'))
  await page.reload()
  await expect.poll(() => told).toEqual(['ready', 'failed'])
  expect(await page.evaluate(() => localStorage.length)).toBe(0)
})
