import { randomUUID } from 'node:crypto'
import type { Page } from '@playwright/test'
import type { Fault } from '../../local-server/faults'
import { signInLinks } from '../../local-server/people'

export interface Opening {
  country?: string
  /** "fr" or a whole locale, "fr-CA". */
  language?: string
  /** A link that starts the app, such as "kivomobile://ca/login". */
  link?: string
  /** "America/Toronto" */
  timezone?: string
  /** A section of the design showcase, or "" for its first page. */
  showcase?: string
}

export const PHONE = { width: 390, height: 844 }
export const DESK = { width: 1280, height: 800 }

/** Drives the app in one page, against a world of its own. Journeys, `look` and the benchmarks share it. */
export class App {
  /** Errors and warnings of the console, and exceptions that nobody caught. */
  readonly complaints: string[] = []
  /** Requests that were refused, or that got no answer. */
  readonly failures: string[] = []

  constructor(readonly page: Page) {
    page.on('pageerror', (error) =>
      this.complaints.push(`uncaught: ${error.stack || `${error.name} ${error.message}`}`),
    )
    page.on('console', (message) => {
      // The browser's own line on a failed request says less than `failures` does.
      if (
        ['error', 'warning'].includes(message.type()) &&
        !message.text().startsWith('Failed to load resource')
      )
        this.complaints.push(`${message.type()}: ${message.text().replace(/^(%[os]\s+)+/, '')}`)
    })
    page.on('response', (response) => {
      if (response.status() >= 400)
        this.failures.push(`${response.status()} ${response.request().method()} ${response.url()}`)
    })
    page.on('requestfailed', (request) => {
      if (request.failure()?.errorText !== 'net::ERR_ABORTED')
        this.failures.push(`no answer: ${request.method()} ${request.url()}`)
    })
  }

  async joinNewWorld(origin: string) {
    // The dev server would reload the page whenever somebody saves a file.
    await this.page.routeWebSocket(/\/(hot|message)\b/, () => {})
    await this.page.context().addCookies([{ name: 'world', value: randomUUID(), url: origin }])
  }

  /** Starts the app and waits until its splash is gone. */
  async open({ country, language, link, timezone, showcase }: Opening = {}) {
    if (timezone) {
      const devTools = await this.page.context().newCDPSession(this.page)
      await devTools.send('Emulation.setTimezoneOverride', { timezoneId: timezone })
    }
    if (country) await this.store('COUNTRY', country)
    if (country && language) {
      const locale = language.includes('-') ? language : `${language}-${country.toUpperCase()}`
      await this.store(`@${country}-mobile:locale`, locale)
    }
    const query = new URLSearchParams({ ...(link && { link }), ...(showcase !== undefined && { showcase }) })
    await this.page.goto(query.size ? `/app?${query}` : '/app')
    // A locator looks ever more rarely, and would notice up to half a second late.
    await this.page.waitForFunction(() => !document.getElementById('splash'), null, { polling: 50 })
  }

  async openSignIn(country: string) {
    await this.open({ country, link: signInLinks[country] })
    await this.passwordField.waitFor()
  }

  /** Stores a value before the app's next start, and only then: what the app makes of it survives a reload. */
  async store(key: string, value: string) {
    await this.page.addInitScript(
      (entry) => {
        if (window !== window.top || !location.protocol.startsWith('http')) return
        if (sessionStorage.getItem(entry.mark)) return
        sessionStorage.setItem(entry.mark, 'done')
        localStorage.setItem(entry.key, entry.value)
      },
      { key, value, mark: randomUUID() },
    )
  }

  /**
   * Fills in the sign-in form that is on the screen and sends it. Whoever signs in is then asked about notifications,
   * unless the phone knows the answer.
   */
  async submitSignIn(email: string, password: string, { isAskedAboutNotifications = false } = {}) {
    if (!isAskedAboutNotifications)
      await this.page.evaluate(() => localStorage.setItem('browser:notificationPermission', 'granted'))
    await this.page.locator('input[type=email]:visible, [inputmode=email]:visible').last().fill(email)
    await this.passwordField.fill(password)
    await this.passwordField.press('Enter')
  }

  get passwordField() {
    return this.page.locator('input[type=password]:visible').last()
  }

  /** Makes a path of the local server fail or wait. */
  async fault(fault: Fault) {
    await this.page.request.post('/local/faults', { data: fault, failOnStatusCode: true })
  }
}
