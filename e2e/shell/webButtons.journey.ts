import { expect, test } from '../harness'

test.use({ viewport: { width: 1280, height: 900 } })

test('a page’s buttons stand beside the app’s, and the keyboard reaches them all', async ({ app, page }) => {
  await app.open({ showcase: 'buttons' })
  const boxOf = (name: string) => page.getByRole('heading', { name, exact: true }).boundingBox()
  const [ofApp, ofPage] = [await boxOf('App'), await boxOf('Web page')]
  expect(ofPage?.y).toBe(ofApp?.y)
  expect(ofPage?.x).toBeGreaterThan(ofApp?.x ?? Infinity)

  const column = page.getByRole('heading', { name: 'Web page' }).locator('..')
  const controls = await column.locator('button, a').and(column.locator(':not([aria-disabled=true])')).all()
  expect(controls.length).toBeGreaterThan(50)
  await controls[0]?.focus()
  for (const control of controls) {
    await expect(control).toBeFocused()
    await page.keyboard.press('Tab')
  }
})

test('a button in progress keeps its width and takes no click, while an icon button does', async ({
  app,
  page,
}) => {
  await app.open({ showcase: 'buttons' })
  const send = page.getByRole('button', { name: 'Send the invoice', exact: true })
  // Without the pointer's part in it, which makes the button a little larger.
  const width = () => send.evaluate((element: HTMLElement) => element.offsetWidth)
  const idle = await width()
  await send.click()
  await expect(send).toHaveAttribute('aria-busy', 'true')
  expect(await width()).toBe(idle)
  await send.click()
  await send.press('Enter')
  await expect(page.getByText('Sent: 1')).toBeVisible()

  await page.getByRole('button', { name: 'Stop sending' }).click()
  await expect(send).toHaveAttribute('aria-busy', 'false')
  await send.press('Enter')
  await expect(page.getByText('Sent: 2')).toBeVisible()
})

test('what buttons and tags say by themselves is in the page’s language', async ({ app, page }) => {
  const named = (name: string) => page.getByRole('button', { name, exact: true })
  await app.open({ showcase: 'buttons' })
  await expect(named('Move forward')).toBeVisible()
  await named('Français').click()
  await expect(named('Continuer')).toBeVisible()

  await page.getByText('All sections').click()
  await page.getByText('Feedback', { exact: true }).click()
  await named('Retirer l’étiquette, Dental').click()
  await expect(named('Retirer l’étiquette, Dental')).toHaveCount(0)
})

test('a link to a page of ours goes by the page’s router, so nothing loads anew', async ({ app, page }) => {
  await app.open({ showcase: 'buttons' })
  await page.getByRole('button', { name: 'Send the invoice', exact: true }).click()
  await page.getByRole('link', { name: 'As a link' }).last().click()
  await expect(page).toHaveURL(/from=link/)
  await expect(page.getByText('Sent: 1')).toBeVisible()
})
