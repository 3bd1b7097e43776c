import type { Page } from '@playwright/test'
import type { ContactLensCartLine } from '../../src/api-sdk/fr/contactLensCart'
import type { ContactLensOrder } from '../../src/api-sdk/fr/contactLensOrders'
import { button, textsOf } from './index'

const fr = textsOf('fr', 'fr')

type Eye = 'leftEye' | 'rightEye'

interface HeldLenses {
  /** By member. */
  carts: Record<number, ContactLensCartLine[]>
  orders: (ContactLensOrder & { owner: number; feedback?: string })[]
  remarks: { userId: number; context: string; otherFeedback: string }[]
}

/** Carts, orders and remarks as the server holds them. */
export const heldLenses = async (page: Page): Promise<HeldLenses> =>
  (await page.request.get('/local/fr/lenses', { failOnStatusCode: true })).json()

/** The boxes of one eye in the lenses' cart. Each choice also tells its price: "2 pour 49,80 €". */
export const boxesOf = (page: Page, product: string, eye: Eye) =>
  page.getByRole('combobox', {
    name: fr('contactLens:cart.quantity', { product, label: fr(`contactLens:cart.${eye}`) }),
  })

/** Chooses for one eye, on the page of its lens, and by the words there: `{ Sphère: '-1,75 d' }`. */
export async function chooseLens(page: Page, eye: Eye, choices: Record<string, string>) {
  const form = page.getByRole('group', { name: fr(`contactLens:cart.${eye}`) })
  for (const [label, value] of Object.entries(choices))
    await form.getByRole('combobox', { name: label }).selectOption(value)
}

export const putIntoCart = (page: Page) => button(page, fr('contactLens:product.addToCart.cta')).click()

/** Where a prescription is copied. */
export const sphereOf = (page: Page, eye: Eye) =>
  page
    .getByRole('group', { name: fr(`eyewear:checkout.prescriptionChecker.${eye}`) })
    .getByRole('textbox', { name: fr('eyewear:checkout.prescriptionChecker.sphere') })

export const checkPrescription = (page: Page) =>
  button(page, fr('eyewear:checkout.prescriptionChecker.check')).click()

export const deliveryField = (page: Page, name: 'phone' | 'postalCode') =>
  page.getByRole('textbox', { name: fr(`kivoShop:checkout.delivery.${name}`) })
