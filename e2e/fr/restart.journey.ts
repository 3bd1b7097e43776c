import { expect, heading, member, test, textsOf } from '../harness'
import { downloadedKilobytes } from '../harness/weight'

const t = textsOf('fr', 'en')
const LATER_KEY = 'frShared:quotePage.header.title'
const HOLDS_TEXTS = /exports=\{"\w+:/

test('a member reaches her claims with few files, and without the texts of other screens', async ({
  app,
  page,
}) => {
  const scripts: Promise<string>[] = []
  const requests: string[] = []
  page.on('response', (response) => void (response.url().endsWith('.js') && scripts.push(response.text())))
  page.on('request', (request) => requests.push(request.url()))
  await app.openAs(member(101))
  await expect(heading(page, 'In progress')).toBeVisible()
  await page.waitForLoadState('networkidle')

  expect(scripts.length).toBeLessThanOrEqual(14)
  expect(await downloadedKilobytes(page)).toBeLessThanOrEqual(600)
  expect(requests.filter((url) => url.endsWith('/capabilities'))).toHaveLength(1)

  const countBefore = scripts.length
  const hasLaterTexts = async () => (await Promise.all(scripts)).join().includes(LATER_KEY)
  expect(await hasLaterTexts()).toBe(false)
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await expect.poll(hasLaterTexts).toBe(true)
  await page.waitForLoadState('networkidle')
  // There is one file for each set of countries that share texts.
  const textFiles = (await Promise.all(scripts.slice(countBefore))).filter((script) =>
    HOLDS_TEXTS.test(script),
  )
  expect(textFiles.length, 'the other texts come together').toBeLessThanOrEqual(6)
  expect(textFiles.join()).toContain(LATER_KEY)
})
