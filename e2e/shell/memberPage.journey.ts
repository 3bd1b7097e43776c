import type { Page } from '@playwright/test'
import { button, expect, heading, member, test } from '../harness'
import { PASSWORD } from '../../local-server/people'
import { storedAtSignIn } from '../harness/session'

const camille = member(101)

test.beforeEach(async ({ app, page }) => {
  // The same browser holds the app, in which her partner is signed in.
  for (const [key, value] of Object.entries(await storedAtSignIn(page.request, member(102))))
    await app.store(key, value)
  await app.open({ showcase: 'page' })
  await button(page, 'English').click()
})

async function signIn(page: Page, password = PASSWORD, { email } = camille) {
  await page.getByLabel('Email address').fill(email)
  await page.getByLabel('Password').fill(password)
  await page.getByLabel('Password').press('Enter')
}

async function drop(page: Page, ...names: string[]) {
  const files = await page.evaluateHandle((dropped) => {
    const transfer = new DataTransfer()
    for (const name of dropped)
      transfer.items.add(new File([`%PDF-1.7 ${name}`], name, { type: 'application/pdf', lastModified: 1 }))
    return transfer
  }, names)
  // What takes them loads after the zone's words.
  await page.locator('input[type=file]').waitFor({ state: 'attached' })
  await page.getByText('Drag and drop your files').dispatchEvent('drop', { dataTransfer: files })
}

test('a member signs in by cookie, sends documents, writes to support, and leaves nothing behind', async ({
  app,
  page,
}) => {
  const toContent = page.getByRole('link', { name: 'Skip to the content' })
  await toContent.focus()
  await toContent.press('Enter')
  await expect(page.locator('#content')).toBeFocused()

  const before = await app.storage()
  app.expectFailure('/api/login')
  await signIn(page, 'Tournesol-2025')
  await expect(page.getByText('The email address or the password is wrong.')).toBeVisible()
  await signIn(page)
  await expect(heading(page, 'Hello Camille')).toBeVisible()
  expect(await app.storage()).toEqual({ ...before, '@KivoWeb:tokenPayload': '{"id":101}' })
  expect(await page.evaluate(() => document.cookie)).not.toContain('session')
  // Only a script of the page can send the header that makes the cookie count: no link does.
  expect((await page.request.get('/api/users/101')).status()).toBe(401)

  await drop(page, 'invoice.pdf', 'prescription.pdf')
  await drop(page, 'invoice.pdf')
  await app.expectAccessible()
  await button(page, 'Send 2 documents').click()
  await expect(page.getByText('We have received your 2 documents.')).toBeVisible()
  const held = await (await page.request.get('/local/uploads')).json()
  const fields = { document_type: 'claim', platform: 'web', device_id: expect.stringMatching(/^\w{32}$/) }
  expect(held).toEqual([
    expect.objectContaining({ fileName: 'invoice.pdf', fields: expect.objectContaining(fields) }),
    expect.objectContaining({ fileName: 'prescription.pdf', fields: expect.objectContaining(fields) }),
  ])

  await button(page, 'Chat with us').click()
  const chat = page.getByRole('dialog')
  await chat.getByLabel('Your message').fill('When will I be reimbursed?')
  await chat.getByRole('button', { name: 'Send' }).click()
  await expect(chat.getByText('When will I be reimbursed?')).toBeVisible()
  await chat.getByRole('button', { name: 'Close' }).click()
  expect(await (await page.request.get('/local/support')).json()).toEqual([
    expect.objectContaining({ channel: 'chat', userId: 101 }),
  ])

  const otherTab = await page.context().newPage()
  await otherTab.goto('/app?showcase=page')
  await expect(heading(otherTab, 'Hello Camille')).toBeVisible()
  await button(page, 'Log out').click()
  for (const tab of [page, otherTab]) {
    await expect(heading(tab, 'Log in to your member area')).toBeVisible()
    await expect(tab.locator('body')).not.toContainText('Camille')
  }
  expect(await app.storage()).toEqual(before)
  const refused = await page.request.get('/api/users/101', { headers: { 'X-APP-AUTH': 'cookie' } })
  expect(refused.status()).toBe(401)
})

test('once the server has ended the session, the next request leads to the sign-in page and back', async ({
  app,
  page,
}) => {
  await signIn(page)
  await drop(page, 'invoice.pdf')
  // The last that the page asks for by itself is who writes to support.
  await expect.poll(async () => (await app.outside('intercom')).map(({ kind }) => kind)).toContain('login')
  await page.request.post('/local/expire-sessions')
  app.expectFailure(/^401 /)
  await button(page, 'Send 1 document').click()
  await expect(page).toHaveURL('/login?nextLocation=%2Fapp%3Fshowcase%3Dpage')
  await app.expectAccessible()
  await page.getByRole('link', { name: 'Back to where you were' }).click()
  await expect(heading(page, 'Log in to your member area')).toBeVisible()
})

test('the staff see a member’s page for a while, and change nothing in it', async ({ app, page }) => {
  const malik = member(140)
  await page.request.post('/local/staff', { data: { user_id: malik.id }, failOnStatusCode: true })
  await page.goto('/app?showcase=page&impersonatedUserId=101')
  await expect(page).toHaveURL('/app?showcase=page')
  await signIn(page, PASSWORD, malik)
  await expect(heading(page, 'Hello Camille')).toBeVisible()

  app.expectFailure('/api/insurance_documents')
  await drop(page, 'invoice.pdf')
  await button(page, 'Send 1 document').click()
  await expect(page.getByText('Something went wrong. Try again.')).toBeVisible()
  expect(await (await page.request.get('/local/uploads')).json()).toEqual([])

  await button(page, 'Log out').click()
  await signIn(page, PASSWORD, malik)
  await expect(heading(page, 'Hello Malik')).toBeVisible()

  await page.goto('/app?showcase=page&impersonatedUserId=101')
  await expect(heading(page, 'Hello Camille')).toBeVisible()
  await page.evaluate(() => localStorage.setItem('impersonationExpiresAt', String(Date.now() - 1)))
  await page.reload()
  await expect(heading(page, 'Hello Malik')).toBeVisible()
})

test('documents leave without the id of the browser when its script stays silent', async ({ app, page }) => {
  await page.clock.install()
  const release = await app.hold({ path: '/outside/device-script/*' })
  await signIn(page)
  await drop(page, 'invoice.pdf')
  const isAsked = page.waitForRequest(/\/device\.js$/)
  await button(page, 'Send 1 document').click()
  await isAsked
  await page.clock.runFor(6000)
  await expect(page.getByText('We have received your document.')).toBeVisible()
  const [{ fields }] = await (await page.request.get('/local/uploads')).json()
  expect(fields).not.toHaveProperty('device_id')
  await release()
})
