import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { browserBack } from '../harness/browserBack'
import { samplePdf, samplePicture, startAndCut } from '../harness/papers'
import { chooseFile, row } from './papers'

test.use({ timezoneId: 'Europe/Madrid' })

const t = textsOf('es', 'es')
const words = (key: string) => t(`app:authorization.${key}`)
const press = (page: Page, key: string) => button(page, words(key)).click()
const send = (page: Page) => button(page, words('informationForm.confirm'))
const received = async (page: Page) => (await page.request.get('/local/es/authorizations')).json()

test.beforeEach(async ({ app, page }) => {
  await page.addInitScript(() => {
    navigator.permissions.query = async () => ({ state: 'denied' }) as PermissionStatus
  })
  await app.openAs(member(6101), { language: 'es' })
  await press(page, 'appointmentsPrompt.cta')
})

test('a stay in hospital is asked for once, with its pages in order, after a failed upload', async ({
  app,
  page,
}) => {
  await press(page, 'careAct.search')
  await page.getByRole('searchbox').fill('zzz')
  await expect(shown(page, words('careAct.noResult'))).toBeVisible()
  await page.getByRole('searchbox').fill('rodilla')
  await expect(shown(page, words('careAct.noResult'))).toBeHidden()
  await button(page, 'Artroscopia de Rodilla').click()
  await row(page, 'Leo$').click()

  await row(page, 'Volante').click()
  await press(page, 'help.primaryCTA')
  await chooseFile(page, await samplePdf('descartada'))
  await expect(heading(page, words('prescription.preview'))).toBeVisible()
  await browserBack(page)
  await chooseFile(page, await samplePicture(page, 'receta-1'))
  await press(page, 'prescription.addAPage')
  await goBack(page)
  await press(page, 'prescription.addAPage')
  await chooseFile(page, await samplePicture(page, 'borrosa'))
  await expect(heading(page, words('prescription.preview'))).toBeVisible()
  await browserBack(page)
  await chooseFile(page, await samplePicture(page, 'receta-2'))
  await press(page, 'prescription.continue')
  await expect(send(page)).toBeDisabled()
  await row(page, 'Informe médico').click()
  await chooseFile(page, await samplePdf('informe'))
  await press(page, 'prescription.continue')
  await expect(shown(page, words('informationForm.missingInformation'))).toBeVisible()

  await row(page, 'Hospital').click()
  await row(page, 'Hospital Fuente Clara').click()
  await button(page, /Hugo Campos Rey/).click()
  await expect(row(page, 'Hospital')).toContainText(/Hospital Fuente Clara • Dr\. Hugo Campos Rey/)
  await row(page, 'Fecha del ingreso').click()
  const day = new Date(Date.now() + 30 * 86_400_000).toISOString().slice(0, 10)
  await page.getByLabel(words('hospitalizationDate.label')).fill(day)
  await press(page, 'hospitalizationDate.continue')
  await press(page, 'hospitalizationOvernight.noDescription')
  await expect(row(page, 'Fecha del ingreso')).toContainText(words('informationForm.noOvernightStay'))
  await expect(shown(page, words('informationForm.missingInformation'))).toBeHidden()
  await app.expectAccessible()

  await app.fault({ path: '/users/6101/authorizations', status: 500, times: 2 })
  app.expectFailure(/Could not send the authorisation request/)
  await send(page).click()
  await expect(shown(page, t('commonMobile:unconfirmed'))).toBeVisible()
  await goBack(page)
  await send(page).click()
  await pressTwice(button(page, t('app:errorActionTryAgain')))
  await expect(heading(page, words('success.title'))).toBeVisible()
  expect(await received(page)).toEqual([
    {
      userId: 6101,
      fileNames: ['receta-1.png', 'receta-2.png', 'informe.pdf'],
      fields: {
        dependent_id: '6303',
        service_id: '41000-210',
        hospital_id: 'zh-1',
        performer_id: 'zd-5',
        performer_is_clinic: 'false',
        hospitalization_date: day,
        hospitalization_overnight: 'false',
      },
    },
  ])

  await browserBack(page)
  await button(page, 'Artroscopia de Rodilla').click()
  await row(page, 'Leo$').click()
  await expect(send(page)).toBeDisabled()
  await row(page, 'Volante').click()
  await expect(heading(page, words('prescription.title'), { exact: true })).toBeVisible()
})

for (const cut of ['before', 'middle', 'answer'] as const) {
  // After a lost answer nobody can tell, and a second request does less harm than none.
  test(`a request whose line is cut (${cut}) is made by a second press`, async ({ app, page }) => {
    await button(page, /Extirpacion de Lunar/).click()
    await row(page, 'Leo$').click()
    await row(page, 'Volante').click()
    await press(page, 'help.primaryCTA')
    await chooseFile(page, await samplePdf('receta'))
    await press(page, 'prescription.continue')

    app.expectFailure(/Could not send the authorisation request/)
    const path = '/users/6101/authorizations'
    const cutLine = await startAndCut(app, { path, cut }, () => send(page).click())
    await cutLine()
    await expect(shown(page, t('commonMobile:unconfirmed'))).toBeVisible()
    expect(await received(page)).toHaveLength(cut === 'answer' ? 1 : 0)

    await page.request.delete('/local/faults')
    await button(page, t('app:errorActionTryAgain')).click()
    await expect(heading(page, words('success.title'))).toBeVisible()
    expect(await received(page)).toHaveLength(cut === 'answer' ? 2 : 1)
  })
}

test('a request that didn’t leave is made once, also when the form is left and opened again', async ({
  app,
  page,
}) => {
  const open = async () => {
    await button(page, /Extirpacion de Lunar/).click()
    await row(page, 'Leo$').click()
  }
  await open()
  await row(page, 'Volante').click()
  await press(page, 'help.primaryCTA')
  await chooseFile(page, await samplePdf('receta'))
  await press(page, 'prescription.continue')
  app.expectFailure(/Could not send the authorisation request/)
  const fault = { path: '/users/6101/authorizations', cut: 'before' } as const
  const cutLine = await startAndCut(app, fault, () => send(page).click())
  await cutLine()
  await expect(shown(page, t('commonMobile:unconfirmed'))).toBeVisible()
  await page.request.delete('/local/faults')

  for (let screens = 3; screens; screens--) await goBack(page)
  await open()
  await send(page).click()
  await expect(heading(page, words('success.title'))).toBeVisible()
  expect(await received(page)).toHaveLength(1)
})

test('picking a hospital turns a doubtful care act into a stay', async ({ page }) => {
  await button(page, 'Histeroscopia').click()
  await row(page, 'Marta$').click()
  await row(page, 'Centro o médico').click()
  await button(page, /Aina Prats Coll/).click()
  await row(page, 'Centro o médico').click()
  await row(page, 'Hospital Fuente Clara').click()
  await press(page, 'skip')
  await expect(row(page, 'Hospital')).toContainText(/Hospital Fuente Clara • Dra\. Aina Prats Coll/)
  await expect(row(page, 'Fecha del ingreso')).toBeVisible()

  // The answers wait for a member who leaves the flow and comes back to the same care act.
  await goBack(page)
  await expect(heading(page, words('dependent.title'))).toBeVisible()
  await goBack(page)
  await expect(heading(page, words('careAct.title'))).toBeVisible()
  await goBack(page)
  await press(page, 'appointmentsPrompt.cta')
  await button(page, 'Histeroscopia').click()
  await row(page, 'Marta$').click()
  await expect(row(page, 'Hospital')).toContainText('Hospital Fuente Clara')
})

test('a blood test needs no authorisation, and leads to the map', async ({ page }) => {
  await button(page, 'Analitica de Sangre').click()
  await expect(shown(page, words('notNeeded.needsPrescription'))).toBeVisible()
  await press(page, 'notNeeded.findTherapist')
  await expect(page.getByLabel(t('app:networkMap.map')).first()).toBeVisible()
  await goBack(page)
  await expect(heading(page, words('careAct.title'))).toBeVisible()
})
