import { randomUUID } from 'node:crypto'
import { test as base, expect } from '@playwright/test'
import type { Fault } from '../../local-server/faults'
import { PASSWORD, people, type Person } from '../../local-server/people'
import type { OutsideCall } from '../../local-server/world'
import { accessibilityFindings } from './accessibility'
import { App, type Opening } from './App'
import { keepIntercepting } from './keepIntercepting'
import { storedAtSignIn } from './session'

export { expect }
export { backButton, button, goBack, heading, pressTwice, shown } from './find'
export { textsOf, type Texts } from './texts'

export function member(id: number) {
  const person = people.find((candidate) => candidate.id === id)
  if (!person) throw new Error(`The local server has no member ${id}`)
  return person
}

export class Journey extends App {
  // In development the client logs each failed request, with its ids masked. The request itself is judged instead.
  // Routes carry callbacks on purpose: the navigation state is never stored.
  private readonly expected = [/^warning: [A-Z]+ \S+ failed/, /^warning: Non-serializable values were found/]

  /** Starts the app as a member who has signed in before: the way to begin, unless the sign-in is the subject. */
  async openAs(person: Person, opening: Opening = {}) {
    for (const [key, value] of Object.entries(await storedAtSignIn(this.page.request, person)))
      await this.store(key, value)
    await this.open({ ...opening, country: person.country })
  }

  /**
   * For a journey that reads "today", before the app opens: the browser's day begins anew, so no midnight passes
   * in it. What the server dates later still reads as today.
   */
  async stayInToday() {
    // A world dates its samples at its first request, and they must not be younger than the browser's day.
    await this.outside()
    await this.page.clock.setSystemTime(new Date().setHours(0, 0, 0, 0))
  }

  /** Signs in by the form on the screen. An app that isn't open yet is started on that form. */
  async signIn(person: Person, password = PASSWORD) {
    if (!this.page.url().includes('/app')) await this.openSignIn(person.country)
    await this.submitSignIn(person.email, password)
    await expect(this.passwordField).toBeHidden()
  }

  /** Also expects the requests that it hits to fail. */
  override async fault(fault: Fault) {
    await super.fault(fault)
    this.expectFailure(fault.path)
  }

  /** Keeps requests waiting until the function that it returns is called. With a `status` they then fail. */
  async hold(fault: Omit<Fault, 'hold'>) {
    const name = randomUUID()
    await super.fault({ ...fault, hold: name })
    if (fault.status) this.expectFailure(fault.path)
    return async () =>
      void (await this.page.request.post(`/local/release/${name}`, { failOnStatusCode: true }))
  }

  /** Excuses the failed requests and console lines that match. A text is a path, with "*" for any part of it. */
  expectFailure(what: string | RegExp) {
    this.expected.push(
      typeof what === 'string' ? new RegExp(what.replace(/[^\w*]/g, '\\$&').replaceAll('*', '.*')) : what,
    )
  }

  /** Judges the screen once it has settled: a toast lies over other controls for some seconds. */
  async expectAccessible() {
    await expect.poll(() => accessibilityFindings(this.page), { message: 'what axe finds' }).toEqual([])
  }

  /** What the outside services have received. They are told in the background, so ask with `expect.poll`. */
  async outside(service?: string) {
    const calls: OutsideCall[] = await (await this.page.request.get('/local/outside')).json()
    return calls.filter((call) => !service || call.service === service)
  }

  /** All that the app has stored, by key. */
  storage(): Promise<Record<string, string>> {
    return this.page.evaluate(() => Object.fromEntries(Object.entries(localStorage)))
  }

  unexpected() {
    return [...this.complaints, ...this.failures].filter(
      (line) => line.startsWith('uncaught') || !this.expected.some((pattern) => pattern.test(line)),
    )
  }
}

/** Every test has a world of its own, and fails when the console or a request shows what it didn't expect. */
export const test = base.extend<{ app: Journey }>({
  // Chromium changes its environment while its first threads read it, and dies of that in one start out of hundreds.
  browser: [
    async ({ playwright, launchOptions }, use) => {
      const launch = () => playwright.chromium.launch(launchOptions)
      const browser = await launch().catch(launch)
      await use(browser)
      await browser.close()
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ browserName: _name }, use) => use(process.env.JOURNEY_ORIGIN),
  app: [
    async ({ page, baseURL }, use) => {
      keepIntercepting(page)
      const app = new Journey(page)
      await app.joinNewWorld(baseURL!)
      await use(app)
      // A request that a journey is still rewriting would fail when its page closes.
      await page.unrouteAll({ behavior: 'ignoreErrors' })
      expect(app.unexpected(), 'the console and the requests').toEqual([])
    },
    { auto: true },
  ],
})
