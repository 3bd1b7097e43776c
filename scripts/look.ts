import { mkdirSync } from 'node:fs'
import { dirname, resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { chromium, type Page } from '@playwright/test'
import { accessibilityFindings } from '../e2e/harness/accessibility'
import { App, PHONE } from '../e2e/harness/App'
import { findChromium } from './lib/chromium.mjs'
import { fill, press, savePictures, watchRequests } from './lib/lookSteps'

const HELP = `Opens a screen on the running dev server, saves a picture and says what is wrong with it.

  npm run look -- <Route> [options]       without a route: wherever the app starts
  npm run look -- showcase[/<section>]    the design showcase, in its whole height

  --as <member id>          sign in as this member of the local server
  --country ca              the member's own by default
  --lang fr
  --params '{"id":1}'       the route's parameters
  --link <url>              start the app by this link
  --fault <path>:<status>   make a path fail, once signed in (may be repeated)
  --press "<name or text>"  } may be repeated,
  --fill "<label>=<value>"  } and run in the order given
  --width 320               ${PHONE.width} by default
  --full                    all that scrolls, cut into several pictures if it is very tall
  --out file.png            under .cache/look/ by default`

declare global {
  interface Window {
    kivoDoor?: { navigate(name: string, params?: object): void; route(): string | undefined }
  }
}

const text = { type: 'string' } as const
const texts = { type: 'string', multiple: true } as const
const flag = { type: 'boolean' } as const
const readArguments = () =>
  parseArgs({
    options: {
      as: text,
      country: text,
      lang: text,
      params: text,
      link: text,
      width: text,
      out: text,
      fault: texts,
      press: texts,
      fill: texts,
      full: flag,
      help: flag,
    },
    allowPositionals: true,
    tokens: true,
  })

const origin = `http://localhost:${process.env.PORT ?? 8081}`
const currentRoute = (page: Page) => page.evaluate(() => window.kivoDoor?.route())

async function navigate(page: Page, name: string, params?: object) {
  await page.waitForFunction(() => window.kivoDoor?.route())
  await page.evaluate((to) => window.kivoDoor?.navigate(to.name, to.params), { name, params })
}

async function findMember(id: string) {
  const { people, PASSWORD } = await import('../local-server/people')
  const member = people.find((person) => String(person.id) === id)
  if (!member)
    throw new Error(`There is no member ${id}: choose from ${people.map((person) => person.id).join(', ')}.`)
  return { ...member, password: PASSWORD }
}

async function walk(app: App, { values, positionals: [route], tokens }: ReturnType<typeof readArguments>) {
  const { page } = app
  const settle = watchRequests(page)
  const member = values.as ? await findMember(values.as) : undefined
  const country = values.country ?? member?.country ?? (values.lang ? 'ca' : undefined)
  const showcase = route?.match(/^showcase(?:\/|$)(.*)/)?.[1]
  const setFaults = async () => {
    for (const fault of values.fault ?? []) {
      const [, path, status] = fault.match(/^(.+):(\d{3})$/) ?? []
      if (!path) throw new Error(`Write --fault as <path>:<status>, not "${fault}".`)
      await app.fault({ path, status: Number(status) })
    }
  }

  if (!member) await setFaults()
  await app.open({ country, language: values.lang, showcase, link: member ? undefined : values.link })
  page.setDefaultTimeout(20_000)
  if (member) {
    await navigate(page, 'Login')
    await app.submitSignIn(member.email, member.password)
    await page.waitForFunction(() => (window.kivoDoor?.route() ?? 'Login') !== 'Login')
    await settle()
    await setFaults()
    if (values.link) await app.open({ link: values.link })
  }
  await settle()
  if (route && showcase === undefined) {
    await navigate(page, route, values.params && JSON.parse(values.params))
    await settle()
  }
  for (const token of tokens) {
    if (token.kind !== 'option' || !token.value || !['press', 'fill'].includes(token.name)) continue
    await (token.name === 'press' ? press : fill)(page, token.value)
    await settle()
  }
}

function report(title: string, lines: string[]) {
  const distinct = [...new Set(lines.map((line) => line.split('\n').slice(0, 6).join('\n').slice(0, 700)))]
  console.log(distinct.length ? `${title}:\n  ${distinct.join('\n  ')}` : `${title}: none`)
}

async function look() {
  const request = readArguments()
  const { values, positionals } = request
  if (values.help) return console.log(HELP)
  const [target = 'start'] = positionals
  await fetch(`${origin}/status`).catch(() => {
    throw new Error(`Nothing answers at ${origin}: start "npm run dev" first.`)
  })

  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] })
  try {
    const viewport = { ...PHONE, width: Number(values.width ?? PHONE.width) }
    const page = await browser.newPage({ baseURL: origin, viewport, reducedMotion: 'reduce' })
    page.setDefaultNavigationTimeout(180_000) // Metro may have to bundle everything first
    page.setDefaultTimeout(45_000)
    const app = new App(page)
    await app.joinNewWorld(origin)
    const serverErrors: string[] = []
    const bundlingFailure = new Promise((_resolve, reject) =>
      page.on('response', async (response) => {
        if (response.status() !== 500) return
        serverErrors.push(await response.text().catch(() => ''))
        if (response.url().includes('.bundle')) reject(new Error('Metro could not bundle the app.'))
      }),
    )

    // A walk that breaks off still gets its picture: it shows why.
    await Promise.race([walk(app, request), bundlingFailure]).catch((error: Error) => {
      console.error(`Stopped early: ${error.message}`)
      process.exitCode = 1
    })

    const name = [target.replace(/\W/g, '-'), values.as, values.lang, process.pid].filter(Boolean).join('-')
    const file = resolve(values.out ?? `.cache/look/${name}.png`)
    mkdirSync(dirname(file), { recursive: true })
    report('Picture', await savePictures(page, file, values.full || target.startsWith('showcase')))
    const route = await currentRoute(page)
    if (route) console.log(`Route: ${route}`)
    report('Console', app.complaints)
    report('Failed requests', [...app.failures, ...serverErrors])
    report('Accessibility', await accessibilityFindings(page))
  } finally {
    await browser.close()
  }
}

look().catch((error: Error) => {
  console.error(error.message)
  process.exitCode = 1
})
