import { expect, test } from '../harness'

// Without a stored choice, as after a sign-out, the phone's region decides the country.
test.use({ locale: 'en-CA' })

const WELCOME = { name: 'Welcome to Kivo' }

test('a forced upgrade can’t be dismissed', async ({ app, page, context }) => {
  await context.route('https://store.example/**', (route) => route.fulfill({ body: 'The store' }))
  await page.request.post('/local/upgrade', { data: { upgrade: 'forced' } })
  await app.open({ country: 'ca' })
  const alert = page.getByRole('alertdialog', { name: 'Time to update' })
  await expect(alert.getByRole('button')).toHaveText(['Update'])
  await app.expectAccessible()

  for (const key of ['Escape', 'Escape', 'Escape', 'Tab', 'Tab']) await page.keyboard.press(key)
  await expect(page.locator('#root :focus')).toHaveCount(0)
  await page.mouse.click(195, 800)
  await expect(alert).toBeVisible()

  const store = context.waitForEvent('page')
  await alert.getByRole('button').click()
  await expect(await store).toHaveURL(/^https:\/\/store\.example\//)
  await expect(alert).toBeVisible()
})

const snapshot = (state: unknown) => JSON.stringify({ version: 0, state })

const storedValues: [what: string, key: string, value: string][] = [
  ['an unknown country', 'COUNTRY', 'constructor'],
  ['an unknown language', '@ca-mobile:locale', 'de-DE'],
  ['an unknown environment', 'caRoot', snapshot({ preferences: { env: 'moon' } })],
  ['a cut snapshot', 'caRoot', snapshot({ preferences: { env: 'stage' } }).slice(0, -9)],
  ['a foreign snapshot', 'caRoot', snapshot({ preferences: [], landing: null, basket: {} })],
  ['a cut saved answer', '@KivoQuery:["user"]', '["1.272",17'],
]

for (const [what, key, value] of storedValues) {
  test(`with ${what} in storage, the app starts as new`, async ({ app, page }) => {
    app.expectFailure(/^warning: Could not parse a stored value/)
    await page.request.post('/local/office')
    await app.store(key, value)
    await app.open()
    await expect(page.getByRole('heading', WELCOME)).toBeVisible()
    await expect(page.getByRole('button', { name: '(PROD) EN' })).toBeVisible()
    await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible()
  })
}

const badLinks = [
  'https://evil.example/ca/login',
  'https://kivo.example.evil.example/ca/login',
  'javascript:alert(1)',
  'javascript://kivo.example/%0Aalert(1)',
  'kivomobile://force-open-link?url=javascript%3Aalert(1)',
  'kivomobile://ca/%E0%A4%A?token=%',
  'https://[',
]

for (const link of badLinks) {
  test(`the link ${link} opens nothing`, async ({ app, page, context }) => {
    const refusal = /No deeplink/
    app.expectFailure(refusal)
    app.expectFailure(/Error during uri parsing/)
    const dialogs: string[] = []
    page.on('dialog', (dialog) => dialogs.push(dialog.message()))

    await app.open({ country: 'ca', link })
    await expect.poll(async () => JSON.stringify(await app.outside())).toMatch(refusal)
    await expect(page.getByRole('heading', WELCOME)).toBeVisible()
    expect({ dialogs, pages: context.pages().length }).toEqual({ dialogs: [], pages: 1 })
  })
}
