import type { Page } from '@playwright/test'
import { toPdf, toSvg, type Paper } from '../../local-server/common/paper'
import type { Fault } from '../../local-server/faults'
import type { Journey } from '.'
import { button } from './find'

export interface SampleFile {
  name: string
  mimeType: string
  buffer: Buffer
}

const invoice = (number: string): Paper => ({
  kind: 'invoice',
  title: 'Facture',
  issuer: ['Cabinet dentaire des Lilas', '12 rue des Lilas, 75019 Paris'],
  facts: ['Patiente : Camille Moreau', `Référence : ${number}`],
  rows: [['Couronne céramique', '500,00 €']],
  total: ['Total', '500,00 €'],
})

/** An invoice. The same name gives the same bytes, which the server takes for a duplicate; another name doesn't. */
export async function samplePdf(name = 'facture'): Promise<SampleFile> {
  return { name: `${name}.pdf`, mimeType: 'application/pdf', buffer: Buffer.from(await toPdf(invoice(name))) }
}

const pictureOf = (name: string) =>
  `data:image/svg+xml;base64,${Buffer.from(toSvg(invoice(name))).toString('base64')}`

/** The same invoice as a PNG of 1190 by 1684. */
export async function samplePicture(page: Page, name = 'facture'): Promise<SampleFile> {
  const dataUrl = await page.evaluate(async (src) => {
    const image = Object.assign(new Image(), { src })
    await image.decode()
    const canvas = Object.assign(document.createElement('canvas'), { width: 1190, height: 1684 })
    canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height)
    return canvas.toDataURL()
  }, pictureOf(name))
  return {
    name: `${name}.png`,
    mimeType: 'image/png',
    buffer: Buffer.from(dataUrl.replace(/.*,/, ''), 'base64'),
  }
}

declare global {
  interface Window {
    cameraError?: string
  }
}

/** Before the app opens: a camera of 1200 by 1600 that films an invoice on a table, or one that can't be had. */
export async function installCamera(page: Page, state: 'working' | 'refused' | 'missing' = 'working') {
  const errorName = { working: undefined, refused: 'NotAllowedError', missing: 'NotFoundError' }[state]
  await page.addInitScript(
    (camera) => {
      window.cameraError = camera.errorName
      MediaDevices.prototype.getUserMedia = async () => {
        // A page inside the app films by the same camera.
        const { cameraError } = window.top ?? window
        if (cameraError) throw new DOMException('No camera', cameraError)
        const image = Object.assign(new Image(), { src: camera.src })
        await image.decode()
        const canvas = Object.assign(document.createElement('canvas'), { width: 1200, height: 1600 })
        const pen = Object.assign(canvas.getContext('2d')!, { fillStyle: '#8a6a4f' })
        const stream = canvas.captureStream()
        const filming = setInterval(() => {
          if (!stream.active) clearInterval(filming)
          pen.fillRect(0, 0, 1200, 1600)
          pen.drawImage(image, 120, 120, 960, 1360)
        }, 100)
        return stream
      }
    },
    { errorName, src: pictureOf('photo') },
  )
}

/** The member changes their mind about a camera that they refused. */
export const allowCamera = (page: Page) => page.evaluate(() => void (window.cameraError = undefined))

/** Presses the button that opens the browser's chooser, and gives it a file or its path. Without one, cancels. */
export async function pickFile(
  page: Page,
  file?: SampleFile | string,
  name = /^(Choisir un fichier|Choose a file)/,
) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, name).click()])
  await (file ? chooser.setFiles(file) : chooser.element().dispatchEvent('cancel'))
}

export const pickPhoto = (page: Page, file: SampleFile) =>
  pickFile(page, file, /^(Choisir une photo|Choose a photo)/)

/** From the list of sources: takes a picture and confirms it as it is. */
export async function photographPage(page: Page) {
  await button(page, /^(Prendre une photo|Take a photo)/).click()
  await button(page, /^(Prendre la photo|Take the photo)$/).click()
  await button(page, /^(Utiliser cette photo|Use this photo)$/).click()
}

export async function sendPreview(page: Page) {
  await page.getByRole('group', { name: /^(Aperçu du document|Preview of the document)$/ }).waitFor()
  await button(page, /^(Envoyer|Send)$/).click()
}

/**
 * Presses what sends to this path, and gives the function that then cuts the line. It stays cut, since a browser repeats
 * such a request by itself, until the faults are deleted.
 */
export async function startAndCut(
  app: Journey,
  { path, cut }: Pick<Fault, 'path' | 'cut'>,
  press: () => Promise<unknown>,
) {
  const fault = { path, cut, method: 'POST' }
  await app.fault(fault)
  const release = await app.hold(fault)
  const isSent = app.page.waitForRequest((one) => one.method() === 'POST' && one.url().endsWith(path))
  await Promise.all([isSent, press()])
  return release
}

/** The addresses of all the files that the app keeps. */
export const storedFiles = (page: Page) =>
  page.evaluate(
    () =>
      new Promise((resolve) => {
        const opening = indexedDB.open('kivo-files')
        opening.onsuccess = () => {
          const keys = opening.result.transaction('files').objectStore('files').getAllKeys()
          keys.onsuccess = () => resolve(keys.result)
        }
      }),
  )
