import { expect, test, textsOf } from '../harness'
import { DESK } from '../harness/App'
import { samplePdf } from '../harness/papers'

// The browser's own stand-ins for the devices: unlike the harness's camera, they obey what a frame is allowed.
test.use({
  viewport: DESK,
  launchOptions: async ({ launchOptions }, use) =>
    use({
      ...launchOptions,
      args: [
        ...(launchOptions.args ?? []),
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    }),
})

test('camera, microphone, files and downloads work in the start page’s frame', async ({ page }) => {
  const t = textsOf('fr', 'en')
  const phone = page.frameLocator('#phone iframe')
  const press = (name: string | RegExp) => phone.getByRole('button', { name }).last().click()
  const openAsMalik = () => page.getByRole('button', { name: 'Malik Benali' }).click()
  const check = phone.getByRole('button', {
    name: t('frShared:postCareActionsScreenV2.summaryUploadDoc.button.validateDocument'),
  })

  await page.goto('/')
  await openAsMalik()
  await press(/Send\s+an invoice/)
  await press(/^Take a photo/)
  await press(/^Take the photo$/)
  await press(/^Use this photo$/)
  await expect(check).toBeVisible()
  const microphones = await phone.locator('body').evaluate(async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true })
    return stream.getAudioTracks().length
  })
  expect(microphones).toBe(1)

  await openAsMalik()
  await press(/Send\s+an invoice/)
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(/^Choose a file/)])
  await chooser.setFiles(await samplePdf())
  await expect(check).toBeVisible()

  await openAsMalik()
  await press(t('app:insuranceActions.coverageTable.title'))
  await press(t('coverageTable:coverageScreen.allGuarantees.title'))
  await press(t('coverageTable:coverageCategoryListScreen.download.cta'))
  const [download] = await Promise.all([page.waitForEvent('download'), press(/^Share/)])
  expect(download.suggestedFilename()).toMatch(/\.pdf$/)
})
