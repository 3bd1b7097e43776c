import type * as Phone from './webSections'

/** One line for each showcase of what web pages draw. A name that `sections` has too shows beside it. */
export const webSections: typeof Phone.webSections = {
  frame: () => import('../web/layout/showcase'),
  buttons: () => import('../web/buttons/showcase'),
  fields: () => import('../web/fields/showcase'),
}
