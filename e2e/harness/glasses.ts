import type { Page } from '@playwright/test'
import type { EyewearOrder } from '../../src/api-sdk/fr/glassesOrders'
import { button, textsOf } from './index'
import { openShop } from './shop'

const fr = textsOf('fr', 'fr')

interface HeldGlasses {
  /** By member: the ids of frames. */
  favorites: Record<number, number[]>
  restockAlerts: { userId: number; frameId: number }[]
  orders: (EyewearOrder & { owner: number; wearer: number; returnReason?: string; returnComment?: string })[]
}

/** What members have put aside, asked for and ordered, as the server holds it. */
export const heldGlasses = async (page: Page): Promise<HeldGlasses> =>
  (await page.request.get('/local/fr/glasses', { failOnStatusCode: true })).json()

/** The store for adults. */
export async function openGlasses(page: Page) {
  await openShop(page)
  await page.getByRole('tab', { name: fr('kivoShop:tabs.glasses') }).click()
}

export const heartOf = (page: Page, does: 'add' | 'remove', name: string, color: string) =>
  button(page, fr(`eyewear:favorites.${does}`, { name, color }))

/** A frame in the store. What marks it, such as "En rupture", comes before its name. */
export const frameCard = (page: Page, name: string, color: string) =>
  button(page, new RegExp(`${name} ${color}$`))

/** The frames of a store. Its list draws only those near the window. */
export const frameCards = (page: Page) =>
  page
    .getByRole('button')
    .filter({ has: page.locator('img') })
    .filter({ visible: true })
